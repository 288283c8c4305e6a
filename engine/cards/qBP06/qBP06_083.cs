using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Needs fewer yellow cheers beside Ulvarin Kelquara, and exchanges a card of either of the two.</summary>
public sealed class qBP06_083 : MemberCard
{
    const string Kelquara = "Ulvarin Kelquara";
    const string Varvonel = "Carnolth Varvonel";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new IAmVarvonelAndKelquara(card, host), new TheEndOfTheBeginning(card)];

    sealed class IAmVarvonelAndKelquara(CardInstance card, VeskamemStack host) : CardAbility(card, host), IArtsRule
    {
        public string ArtName => "I Am Varvonel & Kelquara! Yeah!!";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker)
        {
            if (Controller.Stage.Collab != Host) return cost;
            var center = Controller.Stage.Center;
            if (center?.TopDefinition.BloomLevel == BloomLevel.Second && CardNames.Is(center, Kelquara)) return ArtsCost.Without(cost, CardColor.Yellow, 3);
            return CardNames.Is(Controller.Oshi.Definition, [Kelquara, Varvonel]) ? ArtsCost.Without(cost, CardColor.Yellow, 1) : cost;
        }
    }

    sealed class TheEndOfTheBeginning(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var helps = Controller.Archive.Cards.Exists(Returns);
            if (Quiet.TakeForDeckBottom(Controller, card => CardNames.Is(card, Varvonel), optional: true, helps) is not { } given) return;
            Controller.Deck.PlaceOnBottom(given);
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Returns, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        // By the printed name alone: this card itself bears both names and does not return.
        static bool Returns(CardInstance card) => card.Definition.Name is Kelquara or Varvonel;
    }
}
