using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds a Wenkuvel, and strengthens a painter beside her.</summary>
public sealed class qBP06_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new CatchAllKrusvelaAroundTheWorld(card), new TogetherWeWillConquerTheWorld(card)];

    sealed class CatchAllKrusvelaAroundTheWorld(CardInstance card) : BloomSearchDeck(card, ["Wenkuvel"]);

    sealed class TogetherWeWillConquerTheWorld(CardInstance card) : ArtsEffect(card, "Together We Will Conquer the World!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Painting.Beside(self, Controller) is { } painter) state.AddArtsBonusUntilEndOfTurn(painter, 20);
        }
    }
}
