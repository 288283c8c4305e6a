using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Beside Ulmestra Cerovin she draws with the smaller hand.</summary>
public sealed class qSD07_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GiveUsWater(card, host)];

    sealed class GiveUsWater(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) =>
            CardNames.Is(Controller.Stage.Center, "Ulmestra Cerovin") && Controller.Hand.Count < state.Opponent(Controller).Hand.Count;

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
