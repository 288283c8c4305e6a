using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Beside Elmiren Taldomir she finds a mascot or fan.</summary>
public sealed class qSD03_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheIntern(card, host)];

    sealed class TheIntern(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center && CardNames.Is(center, "Elmiren Taldomir"))
                Quiet.SearchDeck(state, Controller, IsMascotOrFan, Prompts.DeckCard);
        }

        static bool IsMascotOrFan(CardInstance card) =>
            card.Definition is { CardType: CardType.Support, SupportSubtype: SupportSubtype.Mascot or SupportSubtype.Fan };
    }
}
