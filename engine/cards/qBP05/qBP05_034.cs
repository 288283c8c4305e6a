using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Trades hand cards for archived Plimsaro, and hits harder for a full archive.</summary>
public sealed class qBP05_034 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SorryForTheWait(card, host), new AreYouReadyBonus(card, host)];

    sealed class SorryForTheWait(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        protected override bool Applies(GameState state) => Host == Controller.Stage.Center;

        public override void Resolve(GameState state)
        {
            var (hand, archive) = (Controller.Hand, Controller.Archive);
            var most = archive.Cards.Count(IsPlimsaro);
            foreach (var card in CardChoice.PickMany(hand.Cards, 0, most, null, "Puedes archivar cartas: 1 Plimsaro por cada una"))
                if (Quiet.Move(card, hand, archive)) Quiet.Move(CardChoice.PickOne(archive.Cards, IsPlimsaro, Prompts.ArchiveCard), archive, hand);
        }

        static bool IsPlimsaro(CardInstance card) => CardNames.Is(card, "Plimsaro");
    }

    sealed class AreYouReadyBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Are You Ready?")
    {
        protected override int Amount => Controller.Archive.Count / 10 * 30;
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Jervisca Golsmund");
    }
}
