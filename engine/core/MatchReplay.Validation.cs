/*
 * Checks a replay and returns the first problem as a Spanish message. Validate wraps Problem,
 * which tests version, catalog and sizes, then the digest, then the frames in order, and at last
 * the numbering of the random samples. FrameProblem holds a frame against the one before it, sends
 * its boards through PlayerProblem and ends with SharedProblem or PrivateProblem, depending on
 * Shared. The order matters, because later checks rely on lists and sizes that earlier ones have
 * tested.
 */
namespace VeskaTcg.Engine.Core;

public sealed partial class MatchReplay
{
    const int MostFrames = 4096;
    const int MostSamples = 200_000;
    const int MostZones = 16;
    const int MostStacks = 7;
    const int MostCards = 200;
    static readonly HashSet<string> HiddenZones = ["hand", "deck", "cheer", "life", "power"];

    /// <summary>The first thing that is wrong with the replay; an empty text when nothing is.</summary>
    public string Validate(string catalog)
    {
        try
        {
            return Problem(catalog) ?? "";
        }
        catch (Exception)
        {
            // Inner lists such as Zones or Cards are not tested for null, so a malformed replay
            // can throw halfway through the checks and is reported here as invalid.
            return "Formato de repetición no válido.";
        }
    }

    string? Problem(string catalog)
    {
        if (Version != Schema || Engine != EngineVersion) return "Versión de repetición incompatible.";
        if (Catalog != catalog) return "El catálogo de esta repetición es distinto al instalado.";
        if (!Complete) return "Registro incompleto: no se puede validar.";
        // Must come before the digest, which walks both lists and would fail on null or run
        // through any length.
        if (Frames is null || Random is null || Frames.Count is 0 or > MostFrames || Random.Count > MostSamples) return "Tamaño de repetición no válido.";
        // The digest covers frames through their stored Hash alone; whether that Hash fits the
        // frame's content is tested in FrameProblem.
        if (Digest != ComputeDigest()) return "Registro alterado o sin sellar.";
        if (Shared && (Random.Count > 0 || Configuration != "")) return "El archivo compartido contiene datos privados.";
        ReplayFrame? previous = null;
        for (var i = 0; i < Frames.Count; i++)
        {
            if (FrameProblem(Frames[i], i, previous) is { } problem) return problem;
            previous = Frames[i];
        }
        // Playback reads call n from index n - 1, so the numbers must run from 1 without a gap.
        for (var i = 0; i < Random.Count; i++)
            if (Random[i].Call != i + 1) return "Registro de azar incompleto.";
        return null;
    }

    string? FrameProblem(ReplayFrame? frame, int index, ReplayFrame? previous)
    {
        // The first frame must have an empty Previous and the others the Hash of their
        // predecessor, so a removed, inserted or swapped frame breaks the chain.
        if (frame is null || frame.Index != index || frame.Previous != (previous?.Hash ?? "") || frame.Hash != frame.ComputeHash())
            return $"Checkpoint alterado: {index}";
        // Equal times and equal call counts pass, going back does not. The first frame is compared
        // with -1 and 0.
        if (frame.Seconds < (previous?.Seconds ?? -1) || frame.Seat is not (0 or 1) || frame.RandomCalls < (previous?.RandomCalls ?? 0))
            return "Orden de checkpoints no válido.";
        // A null view or null Players fails as well, since a null count differs from 2.
        if (frame.Views is null || frame.Views.Count != (Shared ? 1 : 3) || frame.Views.Any(view => view?.Players?.Count != 2))
            return "Perspectiva no válida.";
        foreach (var player in frame.Views.SelectMany(view => view.Players))
            if (PlayerProblem(player) is { } problem) return problem;
        return Shared ? SharedProblem(frame) : PrivateProblem(frame, index);
    }

    static string? PlayerProblem(ReplayPlayer player)
    {
        if (player.Seat is not (0 or 1) || player.Zones.Count > MostZones || player.Stacks.Count > MostStacks) return "Tablero de repetición no válido.";
        if (player.Zones.Any(zone => zone.Count < 0 || zone.Count != zone.Cards.Count || zone.Cards.Count > MostCards)) return "Zona de repetición no válida.";
        if (player.Stacks.Any(stack => stack.Cards.Count > MostCards || stack.Attached.Count > MostCards || stack.Slot is < 0 or >= MostStacks)) return "Pila de repetición no válida.";
        var cards = player.Zones.SelectMany(zone => zone.Cards).Concat(player.Stacks.SelectMany(stack => stack.Cards.Concat(stack.Attached)));
        // Definition 0 marks a hidden card, which may carry no name, number, color or rarity.
        return cards.Any(card => card.Definition == 0 && (card.Name != "" || card.Number != "" || card.Color != "" || card.Rarity != ""))
            ? "Datos de carta oculta en la perspectiva."
            : null;
    }

    /// <summary>
    /// A frame may not claim more random calls than there are samples.
    /// </summary>
    string? PrivateProblem(ReplayFrame frame, int index) =>
        frame.StateHash == ReplayHash.Text(frame.PrivateState) && frame.RandomCalls >= 0 && frame.RandomCalls <= Random.Count
            ? null
            : $"Huella privada no válida: {index}";

    static string? SharedProblem(ReplayFrame frame)
    {
        if (frame.PrivateState != "" || frame.StateHash != "" || frame.Actions.Count > 0 || frame.Log.Count > 0 || frame.RandomCalls != 0)
            return "Checkpoint compartido con datos privados.";
        if (frame.Views.Any(view => view.Perspective != nameof(ViewPerspective.Spectator))) return "Perspectiva compartida no autorizada.";
        var hidden = frame.Views.SelectMany(view => view.Players).SelectMany(player => player.Zones).Where(zone => HiddenZones.Contains(zone.Zone));
        // Stricter than PlayerProblem: in these zones even a consistently identified card is
        // refused.
        return hidden.SelectMany(zone => zone.Cards).Any(card => card.Number != "" || card.Name != "" || card.Definition != 0)
            ? "Identidad oculta en el archivo compartido."
            : null;
    }
}
