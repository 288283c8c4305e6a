using VeskaTcg.Platform;

namespace VeskaTCG.Localization;

/// <summary>For a label that is Japanese in every language.</summary>
public sealed class JapaneseFont : Component
{
    protected override void OnEnabled()
    {
        if (Get<Label>() is { } label)
            label.Font = Loc.FontFor(Lang.Ja);
    }
}
