using System.Diagnostics.CodeAnalysis;

namespace VeskaTcg.Platform;

/// <summary>Whether something is still there: not null, and nobody has asked for its destruction.</summary>
public static class Liveness
{
    public static bool IsAlive([NotNullWhen(true)] this Node? node) => node is { Gone: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? component) => component is { Gone: false };
}
