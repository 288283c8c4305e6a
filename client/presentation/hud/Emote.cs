namespace VeskaTCG.View;

/// <summary>Something that players call to each other during a match.</summary>
/// <param name="Id">The name of its sound.</param>
/// <param name="Label">What the menu says.</param>
public sealed record Emote(string Id, string Label)
{
    public string Path => $"sfx/emotes/{Id}.ogg";
}
