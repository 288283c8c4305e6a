using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Online;

// A newly chosen oshi may have a theme that can be downloaded.
public sealed partial class ProfilePanel
{
    Node? themePrompt;

    /// <summary>Counts the offers; what an earlier one still has to say counts for nothing.</summary>
    int themePromptVersion;

    void OfferTheme(string name)
    {
        DismissThemePrompt();
        var key = ThemePacks.KeyFor(name);
        if (key == ThemePacks.BuiltinKey || !ThemePacks.HasServer) return;
        themePrompt = AddVeil("ThemeDownloadPrompt");
        themePrompt.Add<ThemePackPromptMarker>();
        var window = new Node("ThemeDownloadWindow", themePrompt) { Size = new(820, 380) };
        window.Surface(Style.Panel.WithAlpha(1), corner: 24);
        Show(new Node("Title", window).Place(Anchor.Top, new(0, -32), new(740, 48)).Write(30, color: Gold, bold: true).Fit(18), Loc.T("theme.title", CardText.Title(name)));
        var description = new Node("Description", window).Place(Anchor.Center, new(0, 16), new(700, 130)).Write(22).Fit(14);
        Show(description, Loc.T("theme.offer"));
        var download = Choice("BtnDownloadTheme", Anchor.BottomLeft, 40, "theme.download", Style.Act);
        var colors = Choice("BtnThemeColors", Anchor.BottomRight, -40, "theme.colors", null);
        colors.Click = () =>
        {
            ThemePacks.SetEnabled(key, false);
            Repaint();
            DismissThemePrompt();
        };
        download.Click = () =>
        {
            download.Interactable = colors.Interactable = false;
            var version = themePromptVersion;
            Show(description, Loc.T("theme.progress", 0));
            ThemePacks.Download(key,
                done =>
                {
                    if (StillAsked()) Show(description, Loc.T("theme.progress", (int)Math.Round(done * 100, MidpointRounding.ToEven)));
                },
                (ok, message) =>
                {
                    if (!StillAsked()) return;
                    Repaint();
                    if (ok)
                    {
                        DismissThemePrompt();
                        return;
                    }
                    Show(description, message + "\n" + Loc.T("theme.fallback"));
                    download.Interactable = colors.Interactable = true;
                });

            bool StillAsked() => version == themePromptVersion && description.IsAlive();
        };

        Button Choice(string id, System.Numerics.Vector2 corner, float x, string key, Color? color) =>
            new Node(id, window).Place(corner, new(x, 32), new(350, 68)).AddButton(key, click: null, 22, color);
    }

    void DismissThemePrompt()
    {
        themePromptVersion++;
        if (themePrompt.IsAlive()) themePrompt.Destroy();
        themePrompt = null;
    }
}
