using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD06;

/// <summary>Draws a card beside a center with tarviK when the hand is small.</summary>
public sealed class qSD06_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Brains(card, host)];

    sealed class Brains(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) =>
            Controller.Hand.Count < 6 && Controller.Stage.Center is { } center && Quiet.HasTag(center, "tarviK");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
