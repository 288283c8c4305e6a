using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Draws when the opponent holds a support.</summary>
public sealed class qSD10_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MakeupArtist(card, host)];

    sealed class MakeupArtist(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (state.Opponent(Controller).Hand.Cards.Any(Effects.IsSupport)) Effects.Draw(Controller, 1);
        }
    }
}
