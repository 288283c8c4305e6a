using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Exchanges hand cards for Talbrino from the archive.</summary>
public sealed class qBP06_064 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GetReadyForMyPrank(card)];

    sealed class GetReadyForMyPrank(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Onthorva");

        public override void Resolve(GameState state)
        {
            var (hand, archive) = (Controller.Hand, Controller.Archive);
            var paid = 0;
            while (paid < 2 && CardChoice.PickOptional(hand.Cards, null, Prompts.HandCardToArchive) is { } price
                && CardChoice.PaysAnyway(Source, helps: archive.Cards.Count(IsTalbrino) > paid) && Quiet.Move(price, hand, archive)) paid++;
            for (var i = 0; i < paid; i++)
                Quiet.Move(CardChoice.PickOne(archive.Cards, IsTalbrino, Prompts.ArchiveCard), archive, hand);
        }

        static bool IsTalbrino(CardInstance card) => CardNames.Is(card, "Talbrino");
    }
}
