namespace VeskaTcg.Tests.Backend;

/// <summary>How a line fails.</summary>
enum Silence
{
    None,

    /// <summary>Both ends learn at once that it is broken.</summary>
    Cut,

    /// <summary>It stands, and nothing gets through. What was said in that time is lost.</summary>
    Swallowed,

    /// <summary>What was said in that time arrives after it.</summary>
    Late,

    /// <summary>Only what the game says is lost.</summary>
    Unheard,

    /// <summary>Only what the service says is lost.</summary>
    Deaf,
}
