using System.Globalization;
using System.Text;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Network;

/// <summary>One decision of a player, as it travels to the other device: a single line of text.</summary>
public sealed class PlayerIntent
{
    public IntentKind Kind { get; set; }
    public int[] Ids { get; set; } = [];
    public int Number { get; set; }
    public bool Null { get; set; }
    public string? Text { get; set; } = "";

    public static PlayerIntent Of(IntentKind kind, params int[]? ids) => new() { Kind = kind, Ids = ids ?? [] };

    /// <summary>A member is named by her first card, which stays below while she blooms.</summary>
    public static int VeskamemId(VeskamemStack? stack) => stack is { Cards.Count: > 0 } ? stack.Cards[0].InstanceId : 0;

    public string Encode() => string.Create(CultureInfo.InvariantCulture,
        $"{(int)Kind}|{JoinedIds()}|{Number}|{(Null ? 1 : 0)}|{Convert.ToBase64String(Encoding.UTF8.GetBytes(Text ?? ""))}");

    /// <summary>Null when the line is not an intent; it never throws.</summary>
    public static PlayerIntent? Decode(string? line)
    {
        if (string.IsNullOrEmpty(line) || line.Split('|') is not [var kindField, var idsField, var numberField, var nullField, var textField]) return null;
        if (!TryParse(kindField, out var kind) || !TryParse(numberField, out var number)) return null;
        var idTexts = idsField.Length == 0 ? [] : idsField.Split(',');
        var ids = new int[idTexts.Length];
        for (var i = 0; i < ids.Length; i++)
            if (!TryParse(idTexts[i], out ids[i])) return null;
        var text = new byte[textField.Length];
        if (!Convert.TryFromBase64String(textField, text, out var length)) return null;
        return new() { Kind = (IntentKind)kind, Ids = ids, Number = number, Null = nullField == "1", Text = Encoding.UTF8.GetString(text, 0, length) };
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Kind}({JoinedIds()}, {(Null ? "null" : Number)})");

    string JoinedIds() => string.Join(',', Ids.Select(id => id.ToString(CultureInfo.InvariantCulture)));

    static bool TryParse(string text, out int value) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);
}
