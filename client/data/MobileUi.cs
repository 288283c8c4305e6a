using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.Settings;

/// <summary>Whether the screens take the layout for phones, with larger texts and buttons.</summary>
public static class MobileUi
{
    const float TextScale = 1.2f;

    /// <summary>Shows the phone's layout on any machine.</summary>
    public static bool Force { get; set; }

    public static bool On => Force || StreamingFiles.OnAndroid;

    /// <summary>Makes a text larger on a phone, once.</summary>
    public static void GrowText(Label? text)
    {
        if (!On || !text.IsAlive()) return;
        var element = text.Node.GetOrAdd<MobileUiElement>();
        if (element.TextApplied) return;
        element.TextApplied = true;
        text.FontSize = Grown(text.FontSize);
        (text.MinSize, text.MaxSize) = (Grown(text.MinSize), Grown(text.MaxSize));
    }

    static float Grown(float size) => MathF.Round(size * TextScale, MidpointRounding.ToEven);
}
