using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using VeskaTcg.Platform;
using VeskaTcg.Tools.CardPress;
using VeskaTCG.Data;

namespace VeskaTcg.Tests.Backend;

public sealed partial class ShippedContentTests
{
    /// <summary>Only an edition with a theme server of its own has it.</summary>
    const string ThemeServerConfig = "UI/ThemeDownloads/config";

    /// <summary>Names that are put together while the game runs count as far as they are written out; CI's drawing of every screen asks for the rest.</summary>
    [Fact]
    public void Every_asset_that_the_code_names_is_shipped_or_drawn_by_the_press()
    {
        var content = Path.Combine(House(), "content");
        string[] shipped =
        [
            .. typeof(BuiltInAssets).Assembly.GetManifestResourceNames(),
            .. PrintList.For(content).Select(sheet => sheet.Path),
            .. PrintList.Lists(content).Select(list => list.Item1),
            .. Directory.GetFiles(App.Folders.Content, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(App.Folders.Content, file).Replace('\\', '/')),
        ];
        var named = Directory.GetFiles(Path.Combine(House(), "client"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => AssetName().Matches(File.ReadAllText(file))).Select(found => found.Groups[1].Value).ToHashSet();

        Assert.Contains("EffectRps/hand_", named);
        // The oshis have no voices.
        Assert.All(named.Except([ThemeServerConfig, "sfx/cards/"]), name =>
            Assert.True(name.Contains("Fonts/") ? BuiltInAssets.Font(name) is not null : shipped.Any(path => path.StartsWith(CardPicture(name), StringComparison.Ordinal))));

        // The catalogue's names end in ".png", whatever the press makes of the pictures.
        static string CardPicture(string name) => name.StartsWith("images/", StringComparison.Ordinal) ? Path.ChangeExtension(name, ".jpg") : name;
    }

    static string House([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../.."));

    [GeneratedRegex("\"((?:(?:UI|ui|CardPresentation|EffectRps|Fonts|Community|sfx|bgm|images)/|(?<=ResourceName = \")qa_)[^\"{]*)")]
    private static partial Regex AssetName();
}
