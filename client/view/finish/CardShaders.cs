using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>The programs that light a card's surface; none when the game was built without them.</summary>
/// <remarks>Software renderers run both ways of every condition, so each kind of card has a program without the others' steps.</remarks>
static class CardShaders
{
    const string Root = "CardPresentation/";

    static readonly Dictionary<(string, int, bool), Shader?> Loaded = [];

    /// <summary>For cards with a body.</summary>
    /// <param name="finish">How the front is finished.</param>
    /// <param name="turns">Whether its back can come into view.</param>
    public static Shader? Rigid(FoilKind finish, bool turns) => Load("CardRigid3D", finish, turns);

    /// <summary>For flat pictures of cards.</summary>
    public static Shader? Foil => Load("CardFoil", FoilKind.Rich, turns: false);

    static Shader? Load(string name, FoilKind finish, bool turns)
    {
        var key = (name, (int)finish, turns);
        if (Loaded.TryGetValue(key, out var shader)) return shader;
        var look = BuiltInAssets.Text(Root + "FinishLook");
        var program = BuiltInAssets.Text(Root + name);
        if (look is null || program is null) return Loaded[key] = null;
        var choices = FormattableString.Invariant($"const int FINISH = {(int)finish};\nconst int TURNS = {(turns ? 1 : 0)};\n");
        return Loaded[key] = new(name, choices + look + program);
    }
}
