using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Calls a companion from the deck to the stage.</summary>
public sealed class qSD07_003 : MemberCard
{
    static readonly string[] EligibleNames = ["Jervisca Golsmund", "Roscavel Zormenda", "Kormalin Molsmund", "Zembrisa Yambrosa"];

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WithCherishedCompanions(card, host)];

    sealed class WithCherishedCompanions(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => Controller.Stage.Count < 6;

        public override void Resolve(GameState state) => Quiet.CallFromDeck(state, Controller, IsCompanion);

        // By the printed name alone.
        static bool IsCompanion(CardInstance card) => Effects.IsDebut(card) && EligibleNames.Contains(card.Definition.Name);
    }
}
