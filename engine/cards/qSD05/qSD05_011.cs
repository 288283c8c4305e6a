using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Draws a card beside a center with DuVARSK when the hand is small.</summary>
public sealed class qSD05_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LeaveItToMe(card, host)];

    sealed class LeaveItToMe(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) =>
            Controller.Hand.Count < 6 && Controller.Stage.Center is { } center && Quiet.HasTag(center, "DuVARSK");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
