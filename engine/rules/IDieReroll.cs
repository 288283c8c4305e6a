using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Abilities;

/// <summary>May have a die rolled again.</summary>
public interface IDieReroll : IAbility
{
    bool WantsReroll(GameState state, CardInstance rollingSource, int value);
}
