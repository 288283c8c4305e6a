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

        public override void Resolve(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 4);
            Take(Effects.IsMember);
            Take(card => card.Definition.SupportSubtype is SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan);
            EffectOperations.Bottom(Controller.Deck, looked);

            void Take(Func<CardInstance, bool> fits)
            {
                if (CardChoice.PickLooked(looked, fits) is { } chosen && looked.Remove(chosen)) Controller.Hand.PlaceOnTop(chosen);
            }
        }
    }
}
