namespace VeskaTcg.Engine.Abilities;

/// <summary>Shows the players every die: first as it fell, then again when something changed it.</summary>
public interface IDiceObserver
{
    void Rolled(int value, int natural);
}
