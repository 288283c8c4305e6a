using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Hits center or collab, and blows four purple cheers up with one of the opponent's.</summary>
public sealed class qBP03_054 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new AColorUniqueToJulquinel(card), new HugeExplosionEffect(card)];

    sealed class AColorUniqueToJulquinel(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Effects.HitCenterOrCollab(state, Source, 20);
    }

    sealed class HugeExplosionEffect(CardInstance card) : ArtsEffect(card, "I'm gonna make a huge explosion!")
    {
        const int Price = 4;

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage;
            var paid = CardChoice.PickMany(self.Attached, 0, Price, Effects.IsPurpleCheer, "Puedes archivar 4 cheers morados", cheers => cheers.Count == Price);
            if (paid.Count < Price || !CardChoice.PaysAnyway(Source, helps: opposing.All().Any(Effects.HasCheer))) return;
            foreach (var cheer in paid) Quiet.Archive(cheer, self);
            var attached = opposing.All().SelectMany(member => member.Attached).ToList();
            if (CardChoice.PickOne(attached, Effects.IsCheer, "Elige la Cheer rival para archivar") is { } lost && opposing.HolderOf(lost) is { } holder)
                Quiet.Archive(lost, holder);
        }
    }
}
