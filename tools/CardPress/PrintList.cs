using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using VeskaTcg.Tools.CardPress.Around;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Faces;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;
using VeskaTcg.Tools.CardPress.Things;

namespace VeskaTcg.Tools.CardPress;

/// <summary>Everything the game needs drawn, from the rows and recipes in a content folder.</summary>
static partial class PrintList
{
    /// <summary>Changes with the press itself and with its fonts, so that a better drawing reaches every card.</summary>
    static readonly Lazy<string> Hand = new(() => typeof(PrintList).Module.ModuleVersionId.ToString("N") + Letterer.Type());

    const string Japanese = "images_ja/";

    public static List<Sheet> For(string content)
    {
        var cast = Cast.Load(content);
        var cards = Catalogue.Load(content);
        var japanese = new JapaneseEdition(content, cards);
        var inJapanese = cards.ConvertAll(japanese.Of);
        return
        [
            .. cards.Concat(inJapanese).Select(card => Face(card, cast)).DistinctBy(sheet => sheet.Path),
            .. Tutorial(cast, cards),
            .. Tutorial(cast, inJapanese).Select(InJapanese),
            .. Home(cast, cards),
            .. Home(cast, inJapanese).Select(InJapanese),
            .. Table(cast),
            .. SymbolFiles.All(),
            .. Skin.All(),
            .. Products(content, cast, cards),
            .. Products(content, cast, inJapanese).Select(InJapanese),
            .. LinkSigns.All(),
            .. cast.All.SelectMany(talent => Belongings(talent, cast)),
        ];
    }

    /// <summary>A picture on which cards can be seen, with the Japanese ones.</summary>
    static Sheet InJapanese(Sheet sheet) => sheet with { Path = Japanese + sheet.Path };

    static Sheet Face(PrintedCard card, Cast cast)
    {
        var path = card.Definition.ImagePath!;
        if (!SafePath().IsMatch(path))
            throw new InvalidDataException($"Card {card.Definition.CardNumber} names a picture outside the pictures' folder: {path}");
        if (card.Japanese)
            path = Japanese + Path.GetFileName(path).Replace("EN_", "");
        // The game also finds a JPEG under the name that the row gives. It weighs half as much and is read in a third of the time.
        return new(Path.ChangeExtension(path, ".jpg"), CardFace.Width, CardFace.Height, Key(card.Ingredients, Picture.Ingredients(cast, card)), (easel, letterer) => CardFace.Draw(easel, letterer, cast, card), Light: true);
    }

    public static string Key(params string[] parts) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Hand.Value + string.Join('\n', parts))))[..24];

    [GeneratedRegex(@"^images/[\w-]+\.(png|jpg)$")]
    private static partial Regex SafePath();

    [GeneratedRegex(@"^ui/products/[\w-]+\.jpg$")]
    private static partial Regex ProductPath();
}
