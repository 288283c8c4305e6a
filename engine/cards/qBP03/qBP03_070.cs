using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Calls a Debut of her name, and feeds her.</summary>
public sealed class qBP03_070 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new IllSingAndDance(card), new WatchUntilTheEndEffect(card)];

    sealed class IllSingAndDance(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => Controller.Stage.HasRoomFor(1);

        public override void Resolve(GameState state) => Quiet.CallFromDeck(state, Controller, IsYoungKelquara);

        static bool IsYoungKelquara(CardInstance card) => Effects.IsDebut(card) && CardNames.Is(card, "Ulvarin Kelquara");
    }

    sealed class WatchUntilTheEndEffect(CardInstance card) : ArtsEffect(card, "Watch until the end, Lidronels!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) => Quiet.SendTopCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.Back, member => CardNames.Is(member, "Ulvarin Kelquara"), Prompts.OwnBackMember));
    }
}
