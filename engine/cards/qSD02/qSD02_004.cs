using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>With her mascot she strengthens the center.</summary>
public sealed class qSD02_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OneYearOfLabrunek(card, host)];

    sealed class OneYearOfLabrunek(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center && Host.Attached.Any(attached => CardNames.Is(attached.Definition, "Sastrova")))
                state.AddArtsBonusUntilEndOfTurn(center, 20);
        }
    }
}
