using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends a cheer to a member with EN, and looks for one in the veska Power to hit with.</summary>
public sealed class qBP04_053 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ForbiddenKnowledge(card), new BookmarkOfAMemory(card)];

    sealed class ForbiddenKnowledge(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => Quiet.HasTag(member, "EN"), Prompts.OwnMember));
    }

    sealed class BookmarkOfAMemory(CardInstance card) : ArtsEffect(card, "Bookmark of a Memory")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var power = Controller.VeskaPower;
            if (Controller.VeskaPower.Count == 0 || !May("usar el efecto (reveal the top card of your veska Power)") || power.TakeFromTop() is not { } revealed) return;
            using (ChoiceMetadata.Scope("power", "power")) CardChoice.Reveal([revealed]);
            if (Effects.IsMember(revealed) && Quiet.HasTag(revealed, "EN"))
                SpecialDamage.Deal(state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.All(), null, Prompts.OpposingMember), 20, Source);
            power.Cards.Insert(0, revealed);
        }
    }
}
