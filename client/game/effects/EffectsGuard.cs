using VeskaTcg.Engine.Cards;
using VeskaTcg.Platform;

namespace VeskaTCG.Game;

/// <summary>Looks at the start whether the program has its card effects with it.</summary>
public static class EffectsGuard
{
    public const int Expected = 400;

    public static void Check()
    {
        try
        {
            Report(CardEffectRegistry.BuildFromAssemblies(typeof(CardEffectRegistry).Assembly).CustomEffectCount);
        }
        catch (Exception failure)
        {
            Log.Error($"[Efectos] No se pudo montar el registro: {failure.Message}");
        }
    }

    internal static void Report(int count)
    {
        if (count >= Expected)
            Log.Info($"[Efectos] {count} clases de efecto cargadas.");
        else
            Log.Error($"[Efectos] Solo {count} clases de efecto, se esperaban al menos {Expected}. El recorte de codigo se las ha llevado: "
                + "comprueba Assets/link.xml. Las cartas van a perder su texto sin dar ningun error.");
    }
}
