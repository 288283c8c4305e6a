using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits harder for many archived members with Myth, and hands a cheer on.</summary>
public sealed class qBP02_064 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ArchaicSmileBonus(card, host), new ArchaicSmileCheerRecursion(card)];

    static int Bonus(Player player) => Myth.Archived(player) >= 10 ? 50 : 0;

    sealed class ArchaicSmileBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => Bonus(Controller);
    }

    sealed class ArchaicSmileCheerRecursion(CardInstance card) : ArtsEffect(card, "Archaic Smile　60+")
    {
        // While an art has an effect of its own, the always-on bonuses of the same card do not count for it.
        public override int KnownBonus(GameState state, VeskamemStack? target) => Bonus(Controller);

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Myth.Archived(Controller) < 5 || !self.Attached.Exists(Effects.IsCheer)) return;
            if (!May("reattach 1 cheer from this veskamem to your other veskamem")) return;
            var cheer = CardChoice.PickOne(self.Attached, Effects.IsCheer, Prompts.CheerOfMember);
            Quiet.Reattach(cheer, self, VeskamemChoice.PickOne(Controller.Stage.All(), member => member != self, Prompts.OwnMember));
        }
    }
}
