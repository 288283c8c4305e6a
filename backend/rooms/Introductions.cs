using System.Text;
using VeskaTcg.Engine.Network;

namespace VeskaTcg.Backend.Rooms;

/// <summary>Wherever a game says who plays, the other player is told who has signed in. What is true passes as it came.</summary>
static class Introductions
{
    /// <summary>A seat in the lobby: "@lobby|v1;name;tag;…", the fields in Base64. No game makes a player of any other form.</summary>
    public static string InLobby(string line, Visitor sender)
    {
        var fields = line.Split(';');
        if (fields is not ["@lobby|v1", _, _, ..]) return line;
        if (sender.Account is { } account) fields[1] = Base64(account.Name);
        fields[2] = Base64(sender.Account?.Tag ?? "");
        return string.Join(';', fields);
    }

    /// <summary>The hello before a match: one line for each thing.</summary>
    public static string InHello(PlayerIntent hello, Visitor sender)
    {
        const int Name = 0, Tag = 4;
        var lines = (hello.Text ?? "").Split('\n');
        if (sender.Account is { } account) lines[Name] = account.Name;
        if (lines.Length > Tag) lines[Tag] = sender.Account?.Tag ?? "";
        hello.Text = string.Join('\n', lines);
        return hello.Encode();
    }

    static string Base64(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
}
