using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>An art that hits harder in a turn in which Infinite Stamina was used.</summary>
abstract class AfterInfiniteStamina(CardInstance source, string artName, int bonus) : ArtsBonusIf(source, artName, bonus)
{
    protected override bool Applies(GameState state, VeskamemStack? target) =>
        state.GetUsageCount(Controller.Oshi, PerTurnKey("oshi_skill:Infinite Stamina", state)) > 0;
}
