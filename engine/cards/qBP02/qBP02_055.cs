using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Archives a member from the hand to strengthen one with Myth.</summary>
public sealed class qBP02_055 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Showtime(card)];

    sealed class Showtime(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var (hand, stage) = (Controller.Hand, Controller.Stage);
            if (!hand.Cards.Exists(Effects.IsMember) || !stage.All().Any(Myth.Has) || !May("archive 1 veskamem from your hand")) return;
            var price = CardChoice.PickOne(hand.Cards, Effects.IsMember, Prompts.HandCard);
            if (VeskamemChoice.PickOne(stage.All(), Myth.Has, Prompts.OwnMember) is { } member && Quiet.Move(price, hand, Controller.Archive))
                state.AddArtsBonusUntilEndOfTurn(member, 20);
        }
    }
}
