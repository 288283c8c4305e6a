using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Passes a cheer to another member with Promise.</summary>
public sealed class qBP01_092 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NurdessaWobrevan(card)];

    sealed class NurdessaWobrevan(CardInstance card) : ArtsEffect(card, "Nurdessa-Wobrevan~")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!Controller.Stage.All().Any(IsFriend) || !self.Attached.Exists(Effects.IsCheer)
                || !May("reattach 1 cheer from this veskamem to your other veskamem with #Promise")) return;
            var cheer = CardChoice.PickOne(self.Attached, Effects.IsCheer, Prompts.CheerOfMember);
            Quiet.Reattach(cheer, self, VeskamemChoice.PickOne(Controller.Stage.All(), IsFriend, Prompts.OwnMember));

            bool IsFriend(VeskamemStack member) => member != self && Quiet.HasTag(member, "Promise");
        }
    }
}
