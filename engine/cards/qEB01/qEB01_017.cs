using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Receives a cheer from the archive, and gives her whole stack for one great hit.</summary>
public sealed class qEB01_017 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new IllGiveYouABiteToo(card, host), new SayCouldYouGetThatBitOfChocolateFromMyLips(card, host)];

    sealed class IllGiveYouABiteToo(CardInstance card, VeskamemStack host) : BloomCheerFromArchive(card, host);

    sealed class SayCouldYouGetThatBitOfChocolateFromMyLips(CardInstance card, VeskamemStack host)
        : ArtsEffect(card, "Say, Could You... Get That Bit of Chocolate from My Lips?")
    {
        const int Feast = 5;

        // From the hit until what follows it.
        int archived;

        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            archived = 0;
            var stacked = host.Cards.SkipLast(1).ToList();
            if (stacked.Count == 0 || !CardNames.Is(Controller.Oshi, "Selgravis Nuvarel")) return damageSoFar;
            if (!CardChoice.Confirm(Source, "¿Archivar todos los veskamem de la pila de este veskamem?")) return damageSoFar;
            foreach (var card in stacked)
            {
                host.Cards.Remove(card);
                Controller.Archive.PlaceOnTop(card);
            }
            archived = stacked.Count;
            return damageSoFar + 100;
        }

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (archived >= Feast) Summer.HitBloomedBack(state, Source, 100);
        }
    }
}
