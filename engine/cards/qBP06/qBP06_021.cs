using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strengthens a member with tarviK, and returns equipment to the deck for damage.</summary>
public sealed class qBP06_021 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ReachingOutToYou(card, host), new PageFromOurYouth(card)];

    sealed class ReachingOutToYou(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), member => Quiet.HasTag(member, "tarviK"), Prompts.OwnMember) is { } member)
                state.AddArtsBonusUntilEndOfTurn(member, Host.Attached.Exists(IsFromTheLabo) ? 50 : 30);
        }
    }

    sealed class PageFromOurYouth(CardInstance card) : ArtsEffect(card, "Page from Our Youth　90+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (!Controller.Archive.Cards.Exists(IsEquipment)
                || !May("return 1 support card with #YEDRIMAR LABO from your archive to the bottom of your deck")) return damageSoFar;
            var returned = Quiet.Take(Controller.Archive, IsEquipment, Prompts.ArchiveCard);
            if (returned is null) return damageSoFar;
            Controller.Deck.PlaceOnBottom(returned);
            return damageSoFar + 40;
        }

        static bool IsEquipment(CardInstance card) => Effects.IsSupport(card) && IsFromTheLabo(card);
    }

    static bool IsFromTheLabo(CardInstance card) => Quiet.HasTag(card, "YEDRIMAR LABO");
}
