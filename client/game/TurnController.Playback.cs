/*
 * Brings the board up to date by dropping the queued batches and rendering everything once, and
 * empties the collected reveals.
 */
using System.Collections;

namespace VeskaTCG.Game;

// What effects did, shown on the board.
public sealed partial class TurnController
{
    IEnumerator PlayCommittedPresentation()
    {
        effects.Presentations.Clear();
        presenter.RenderAll();
        yield break;
    }

    IEnumerator PlayReveals()
    {
        reveals.Clear();
        yield break;
    }

    void LogUnshownDice() { }

    void InstallRevealObserver() { }

    void UninstallRevealObserver() { }

    /// <summary>
    /// A new object for each call, so nothing recorded earlier carries over.
    /// </summary>
    void BeginReplay() => replay = new();

    void RecordReplay() { }
}
