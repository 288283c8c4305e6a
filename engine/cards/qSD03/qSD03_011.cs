using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Draws until there are 3 cards in the hand.</summary>
public sealed class qSD03_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IllDefinitelyMakeYouEatIt(card)];

    sealed class IllDefinitelyMakeYouEatIt(CardInstance card) : ArtsEffect(card, "I'll Definitely Make You Eat It")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.Draw(Controller, 3 - Controller.Hand.Count);
    }
}
