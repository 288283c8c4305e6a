using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>Writes the game's version into the label beside it.</summary>
public sealed class VersionLabel : Component
{
    protected override void OnEnabled()
    {
        if (Get<Label>() is { } label) label.Text = "v" + Display(typeof(VersionLabel).Assembly.GetName().Version?.ToString());
    }

    /// <summary>The first three parts are the version; a fourth only numbers builds.</summary>
    internal static string Display(string? version)
    {
        var trimmed = (version ?? "").Trim();
        var parts = trimmed.Split('.');
        return parts.Length < 4 ? trimmed : string.Join('.', parts.Take(3));
    }
}
