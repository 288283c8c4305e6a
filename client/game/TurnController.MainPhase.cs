/*
 * Takes the local player's clicks and prompt presses in the main phase and keeps them in fields of
 * the controller. A click leaves its view and slot, and a press on the prompt sets two flags,
 * unless an action is still being resolved.
 */
using VeskaTCG.Board;
using VeskaTCG.Localization;
using VeskaTCG.View;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// What the local player does in the main phase.
public sealed partial class TurnController
{
    bool CanShowPlayableHand() => false;

    bool IsHandCardPlayable(CardInstance card) => false;

    bool IsStageActionAvailable(VeskamemStack stack) => false;

    bool TryMainPhaseDrop(CardView view, CardSlot? slot) => false;

    void OnMainCardClicked(CardView view, CardSlot? slot) { }

    /// <summary>
    /// Both are set together, so view and slot come from the same click.
    /// </summary>
    void OnAnyCardClicked(CardView view, CardSlot? slot) => (lastClickView, lastClickSlot) = (view, slot);

    void OpenMenu(CardView view, CardSlot slot, List<CardMenuOption> options) { }

    void ShowMainPrompt(string? extra) => promptView.Show(Loc.T("board.main"), withContinue: true);

    void OnPromptPressed()
    {
        // A press during a running action is dropped, not kept for later.
        if (IsResolvingAction) return;
        promptPressed = true;
        actedThisTurn = true;
    }

    static string ChoiceContextSuffix(ChoiceMetadata? details) => "";
}
