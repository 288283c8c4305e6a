using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Calls an event back, and comforts a back member.</summary>
public sealed class qSD04_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PivolOn(card, host), new ILoveYouMwah(card)];

    sealed class PivolOn(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, IsFreeEvent, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);

        static bool IsFreeEvent(CardInstance card) =>
            card.Definition is { CardType: CardType.Support, SupportSubtype: SupportSubtype.Event, IsLimited: false };
    }

    sealed class ILoveYouMwah(CardInstance card) : ArtsEffect(card, "I Love You! Mwah♡")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Effects.HealChosen(state, Controller, 20, Controller.Stage.Back.Contains, Prompts.OwnBackMember);
    }
}
