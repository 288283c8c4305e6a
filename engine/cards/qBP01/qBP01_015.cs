using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits harder after a support card.</summary>
public sealed class qBP01_015 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new OhHi(card)];

    sealed class OhHi(CardInstance card) : ArtsBonusIf(card, "Oh,Hi　10+", 20)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => Controller.SupportsUsedThisTurn > 0;
    }
}
