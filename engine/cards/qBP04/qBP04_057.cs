using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Rolls to bring a member with tarviK back to the hand or the deck.</summary>
public sealed class qBP04_057 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TarviKAssemble(card)];

    sealed class TarviKAssemble(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (!Controller.Archive.Cards.Exists(IsFriend) || !CardChoice.Confirm(Source, Prompts.RollDie)) return;
            var member = CardChoice.PickOne(Controller.Archive.Cards, IsFriend, Prompts.ArchiveCard);
            if (member is not null) Quiet.Move(member, Controller.Archive, Quiet.Die(state) % 2 == 1 ? Controller.Hand : Controller.Deck);
        }

        static bool IsFriend(CardInstance card) => Effects.IsMember(card) && Quiet.HasTag(card, "tarviK");
    }
}
