namespace VeskaTcg.Bench;

/// <summary>What a benchmark's line is called, and in what it is counted.</summary>
[AttributeUsage(AttributeTargets.Class)]
sealed class FigureAttribute(string name, string unit) : Attribute
{
    public string Name { get; } = name;
    public string Unit { get; } = unit;
}
