using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Trades a hand card for an archived magic card, and rolls to move an opposing cheer.</summary>
public sealed class qBP02_046 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new MagicThatInterchanges(card), new ChangeTheCheerEffect(card)];

    sealed class MagicThatInterchanges(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Hand.Count == 0 || !MayPay("archive 1 card from your hand", helps: Controller.Archive.Cards.Exists(IsMagic))) return;
            var magic = CardChoice.PickOne(Controller.Archive.Cards, IsMagic, Prompts.ArchiveCard);
            var price = CardChoice.PickOne(Controller.Hand.Cards, null, Prompts.HandCard);
            if (!Quiet.Move(price, Controller.Hand, Controller.Archive)) return;
            // The price itself may be the only one that can return.
            Quiet.Move(magic ?? CardChoice.PickOne(Controller.Archive.Cards, IsMagic, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        static bool IsMagic(CardInstance card) => Quiet.HasTag(card, "Magic");
    }

    sealed class ChangeTheCheerEffect(CardInstance card) : ArtsEffect(card, "Change the Cheer")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Quiet.OfferDie(state, Source) >= 5) Mischief.MoveOpposingCheer(state, Source);
        }
    }
}
