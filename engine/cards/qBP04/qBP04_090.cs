using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds a member and something for her among 4 cards.</summary>
public sealed class qBP04_090 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new WorkPc(card);

    sealed class WorkPc(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => SmallHandOnly;

        public override bool CanPay(GameState state) => HandIsSmall;

        public override void Resolve(GameState state) => Quiet.LookTopAndTake(
            Controller, 4, Effects.IsMember, card => card.Definition.SupportSubtype is SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan);
    }
}
