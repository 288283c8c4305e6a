using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits harder for up to two meals, and trades hand cards for somebody who cooks.</summary>
public sealed class qBP05_056 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new FoodEventTracker(card), new WithLoveBonus(card, host), new ByYourSideAllNightLong(card)];

    sealed class WithLoveBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "With Love")
    {
        protected override int Amount => 20 * Math.Min(2, State.GetUsageCount(Source, PerTurnKey(FoodEventTracker.Used, State)));
    }

    sealed class ByYourSideAllNightLong(CardInstance card) : ArtsEffect(card, "By Your Side All Night Long")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (PaysTwoHandCards("Elige 2 cartas para archivar", helps: Controller.Archive.Cards.Exists(IsCook)))
                Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, IsCook, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        static bool IsCook(CardInstance card) => Effects.IsMember(card) && Quiet.HasTag(card, "Cooking");
    }
}
