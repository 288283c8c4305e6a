using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD05;

/// <summary>Strengthens a center with DuVARSK.</summary>
public sealed class qSD05_003 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KonChikuwa(card, host)];

    sealed class KonChikuwa(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center && Quiet.HasTag(center, "DuVARSK")) state.AddArtsBonusUntilEndOfTurn(center, 10);
        }
    }
}
