namespace VeskaTcg.Engine.Abilities;

/// <summary>Knows the printed name of the skill that it carries out.</summary>
public interface INamedAbility
{
    string SkillName { get; }
}
