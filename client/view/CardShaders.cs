using VeskaTcg.Platform;
using VeskaTCG.Data;

namespace VeskaTCG.View;

/// <summary>The programs that light a card's surface; none when the program was built without them.</summary>
static class CardShaders
{
    const string Root = "CardPresentation/";

    static readonly Dictionary<string, Shader?> Loaded = [];

    /// <summary>For cards with a body.</summary>
    public static Shader? Rigid => Load("CardRigid3D");

    /// <summary>For flat pictures of cards.</summary>
    public static Shader? Foil => Load("CardFoil");

    static Shader? Load(string name)
    {
        if (Loaded.TryGetValue(name, out var shader)) return shader;
        var look = BuiltInAssets.Text(Root + "FinishLook");
        var program = BuiltInAssets.Text(Root + name);
        return Loaded[name] = look is null || program is null ? null : new(name, look + program);
    }
}
