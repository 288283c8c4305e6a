using System.Collections;
using VeskaTCG.Localization;
using VeskaTcg.Engine.Core;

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

    /// <summary>What was done, and whether the card has an effect that follows from it.</summary>
    string EffectNote(CardDefinition card, string action) => Loc.T(effects.HasEffect(card) ? "board.effect_resolved" : "board.effect_missing", action);

    void InstallRevealObserver() { }

    void UninstallRevealObserver() { }

    void BeginReplay() => replay = new();

    void RecordReplay() { }
}
