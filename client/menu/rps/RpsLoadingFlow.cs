/*
 * Leads from the menu into a match. Begin notes the scene and the link and starts Run, which loads
 * the board in the background, repeats rounds until one isn't a tie, has the start decided and
 * then enters the board. Input reaches the routines through fields: Pick fills picked, the two
 * Choose methods for the buttons fill playerStarts, and CountDown asks for them every frame. With
 * a link, signs and choices are also exchanged as messages. Once abandoned is set, the routines
 * unwind and Run goes back to the lobby.
 */
using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTcg.Platform;
using VeskaTCG.Decks;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;

namespace VeskaTCG.Menu;

/// <summary>The way into every match: rock, paper, scissors until one wins and says who goes first, while the board gets ready.</summary>
public sealed partial class RpsLoadingFlow : Component
{
    /// <summary>
    /// Also the patience that Receive has with the other device.
    /// </summary>
    const double DecideSeconds = 10;
    const float BoardCoverSeconds = 2;
    const double TieSeconds = 1.1;
    const double DrawnSeconds = 1;
    const double ComputerSeconds = 1.1;
    const double FinalSeconds = 1.6;
    const double PeerLeftSeconds = 1.5;

    // Not the match's own source: what it draws reaches nobody but as a sign or a choice.
    readonly SubtractiveRandom rng = new();

    string scene = "";
    SceneLoad? load;
    /// <summary>
    /// Null in a match without another device; the opponent's sign is then found locally.
    /// </summary>
    IMatchLink? link;
    /// <summary>
    /// Null means that the round is still open, which is what CountDown waits on.
    /// </summary>
    HandSign? picked;
    bool? playerStarts;

    /// <summary>Of the last round; the player is on the left.</summary>
    RpsOutcome lastOutcome;

    /// <summary>The other player is gone.</summary>
    bool abandoned;

    // What the scene supplies. Whatever is missing is left out.
    public LoadingScreenView? View { get; set; }
    public ScreenStack? Stack { get; set; }

    /// <summary>Says what the computer throws, in place of chance.</summary>
    public Func<HandSign>? OpponentSource { get; set; }

    /// <summary>
    /// A linked match, the tutorial and queue bots keep their round whatever the testing rule says.
    /// </summary>
    bool IsLocalTester => link is null && TestingRules.SkipRockPaperScissors && !TutorialRun.Active && !QueueBots.Active;

    /// <summary>Begins once it is known who plays with which decks.</summary>
    public void Begin(string sceneName)
    {
        (scene, link) = (sceneName, MatchSession.Link);
        // Last, because Run reads both fields.
        StartRoutine(Run());
    }

    public void PickRock() => Pick(HandSign.Rock);

    public void PickPaper() => Pick(HandSign.Paper);

    public void PickScissors() => Pick(HandSign.Scissors);

    public void Pick(HandSign sign)
    {
        // The first sign counts. One drawn when time runs out fills picked too, so a late press
        // changes nothing.
        if (picked is not null || !TutorialRun.Allows(TutorialActKind.RpsPick, null, null, null)) return;
        picked = sign;
        View?.Picked(sign);
        TutorialRun.Did(TutorialActKind.RpsPick, null, null, null);
    }

    public void ChooseIStart()
    {
        if (!TutorialRun.Allows(TutorialActKind.StartFirst, null, null, null)) return;
        playerStarts = true;
        TutorialRun.Did(TutorialActKind.StartFirst, null, null, null);
    }

    public void ChooseOpponentStarts()
    {
        if (TutorialRun.Allows(TutorialActKind.StartSecond, null, null, null)) playerStarts = false;
    }

    IEnumerator Run()
    {
        // The wipe uncovers the screen before anything on it begins.
        View?.PrepareRound("", "");
        // Has to follow PrepareRound, which shows the pickers and the chrome.
        if (IsLocalTester) HideRound();
        Stack?.Root(MenuScreenId.Loading);
        View?.SetStatus(Loc.T("rps.loading"));
        // Held back until EnterBoard releases it, so the board can load while the round is played.
        load = Scenes.LoadHeldBack(scene);
        if (Stack is not null) yield return Wait.While(() => Stack.IsTransitioning);

        abandoned = false;
        if (IsLocalTester) yield return DecideWhoStarts(playerWon: true, tester: true);
        else
        {
            for (var round = 1; ; round++)
            {
                yield return RunRound(round);
                // If the other player leaves during a countdown, lastOutcome may still be the Tie
                // of the round before; without asking abandoned the loop would go on.
                if (abandoned || lastOutcome != RpsOutcome.Tie) break;
                View?.ShowResult(Loc.T("rps.tie"));
                yield return Wait.Seconds(TieSeconds);
            }
            if (!abandoned) yield return DecideWhoStarts(lastOutcome == RpsOutcome.LeftWins, tester: false);
        }
        yield return abandoned ? BackToLobby() : EnterBoard();
    }

    IEnumerator RunRound(int round)
    {
        // A sign left from the last round would end the new countdown at once.
        picked = null;
        View?.PrepareRound(round == 1 ? Loc.T("rps.title") : Loc.T("rps.title_again", round), Loc.T("rps.hint"));
        // Comes before the countdown, so reading the explanation costs no time.
        if (TutorialRun.At("rps") is { } explanation) yield return explanation;

        yield return CountDown(() => picked is not null, timed: !TutorialRun.Active);
        if (abandoned) yield break;
        View?.ShowHint("");
        if (!TutorialRun.Active) View?.SetCountdown(0, DecideSeconds);
        if (picked is null)
        {
            picked = RockPaperScissors.Random(rng);
            View?.Picked(picked);
            View?.ShowResult(Loc.T("rps.auto"));
        }
        var mine = picked.Value;
        HandSign theirs;
        if (link is not null)
        {
            // Sent before waiting for the answer: if both devices waited first, neither would ever
            // get a sign.
            Send(IntentKind.Rps, (int)mine);
            PlayerIntent? answer = null;
            yield return Receive(IntentKind.Rps, got => answer = got);
            if (answer is null)
            {
                (lastOutcome, abandoned) = (RpsOutcome.LeftWins, true);
                yield break;
            }
            // Receive lets through only numbers that are defined signs, so the cast holds.
            theirs = (HandSign)answer.Number;
        }
        else if (TutorialRun.Active) theirs = RockPaperScissors.Beats(mine);
        else theirs = OpponentSource?.Invoke() ?? RockPaperScissors.Random(rng);

        if (View is not null) yield return View.Throw(mine, theirs);
        View?.ShowPickers(false);
        // The player's own sign goes first, which is why LeftWins means that this player has won.
        lastOutcome = RockPaperScissors.Resolve(mine, theirs);
        if (View is not null) yield return View.Settle(lastOutcome);
    }

    IEnumerator DecideWhoStarts(bool playerWon, bool tester)
    {
        playerStarts = null;
        if (playerWon)
        {
            yield return Choose(tester);
            if (abandoned) yield break;
        }
        else if (link is not null)
        {
            View?.ShowResult(Loc.T("rps.you_lose"));
            PlayerIntent? answer = null;
            yield return Receive(IntentKind.GoFirst, got => answer = got);
            if (answer is null)
            {
                abandoned = true;
                yield break;
            }
            // The winner sends 1 to start and 0 to give the start away, so 0 means that this
            // player begins.
            playerStarts = answer.Number == 0;
        }
        else
        {
            View?.ShowResult(Loc.T("rps.you_lose"));
            // Whoever is played by the computer as if it were a person takes a person's time.
            yield return Wait.Seconds(QueueBots.Active ? 1.8 + 2.7 * Random.Shared.NextDouble() : ComputerSeconds);
            // A computer that wins always goes second. A queue bot has taken between 1.8 and 4.5
            // seconds over it, any other computer 1.1.
            playerStarts = true;
        }

        var starts = playerStarts == true;
        MatchRequest.PlayerStarts = starts;
        // Both devices arrive at the same value: if the host starts, the host compares true with
        // true and the guest false with false.
        if (link is not null) MatchSession.HostStarts = link.IsHost == starts;
        View?.ShowChrome(false);
        View?.SetStatus(null);
        // A queue bot's choice is announced like a person's; the line of its own is for the plain
        // computer opponent.
        View?.ShowResult(Loc.T(!playerWon && link is null && !QueueBots.Active ? "rps.opponent_picks_second" : starts ? "rps.you_start" : "rps.they_start"));
        yield return Wait.Seconds(FinalSeconds);
    }

    IEnumerator Choose(bool tester)
    {
        if (tester) HideRound();
        View?.ShowResult(Loc.T(tester ? "rps.tester_choose" : "rps.you_win"));
        View?.ShowChooser(true);
        if (TutorialRun.At("rps.won") is { } explanation) yield return explanation;
        // Testers and tutorial players may take as long as they like.
        yield return CountDown(() => playerStarts is not null, timed: !tester && !TutorialRun.Active);
        View?.ShowChooser(false);
        if (abandoned) yield break;
        // Still null here means that time ran out, as a missing opponent has already been dealt
        // with.
        if (playerStarts is null)
        {
            playerStarts = rng.Next(2) == 0;
            View?.ShowResult(Loc.T("rps.auto_start"));
            yield return Wait.Seconds(DrawnSeconds);
        }
        // A drawn choice is sent as well, since the loser's device is waiting for it in
        // DecideWhoStarts.
        if (link is not null) Send(IntentKind.GoFirst, playerStarts == true ? 1 : 0);
    }

    void HideRound()
    {
        View?.ShowPickers(false);
        View?.ShowChrome(false);
    }

    /// <summary>
    /// Ends on a decision, on the loss of the other player or, if timed, after ten seconds. IsAlone
    /// sets abandoned, so callers have to look at it before going on. A decision is asked for
    /// first: once it is there, a lost opponent is noticed later, in Receive. Untimed, left sinks
    /// below zero without effect.
    /// </summary>
    IEnumerator CountDown(Func<bool> decided, bool timed)
    {
        for (var left = DecideSeconds; !decided() && !IsAlone() && (!timed || left > 0); left -= Clock.Delta)
        {
            if (timed) View?.SetCountdown(left, DecideSeconds);
            yield return null;
        }
    }

    IEnumerator EnterBoard()
    {
        if (Stack?.Wipe is { } wipe) yield return wipe.Cover(BoardCoverSeconds);
        // Waits with the screen already covered, so the change of scene happens out of sight,
        // however long the loading takes.
        yield return Wait.Until(() => load!.Progress >= SceneLoad.Ready);
        load!.Release();
    }
}
