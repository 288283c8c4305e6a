using System.Collections;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Menu;

namespace VeskaTCG.View;

// Rock-paper-scissors that a card makes the players play.
public sealed partial class CardChooserView
{
    const double ResultSeconds = 1.1;
    const float RoundTitleHeight = 875;

    /// <summary>Shows what both have thrown, and who wins.</summary>
    public IEnumerator ShowRpsResult(CardInstance? source, EffectRpsContext game, bool localIsLeft)
    {
        var (asked, round) = OpenRps(NameOf(source));
        // Nothing is asked any more.
        PendingActionView.Hide(this);
        try
        {
            var (mine, theirs) = localIsLeft ? (game.LeftSign, game.RightSign) : (game.RightSign, game.LeftSign);
            var outcome = RockPaperScissors.Resolve((HandSign)mine, (HandSign)theirs);
            round.ShowPickers(false);
            yield return round.Throw((HandSign)mine, (HandSign)theirs);
            if (HasEnded(asked)) yield break;
            round.ShowResult(Loc.T(outcome switch
            {
                RpsOutcome.LeftWins => "rps.you_win",
                RpsOutcome.RightWins => "rps.you_lose",
                _ => "rps.effect_tie",
            }));
            yield return round.Settle(outcome);
            var end = Clock.UnscaledTime + ResultSeconds;
            while (Clock.UnscaledTime < end && !HasEnded(asked)) yield return null;
        }
        finally
        {
            End(asked);
        }
    }

    IEnumerator AskRps(CardInstance? source, EffectRpsContext game)
    {
        Number = null;
        var (asked, round) = OpenRps(Loc.T("rps.effect_choose", game.Round), NameOf(source));
        try
        {
            var deadline = Clock.UnscaledTime + EffectRpsContext.ResponseSeconds;
            while (Number is null && !HasEnded(asked) && Clock.UnscaledTime < deadline)
            {
                round.SetCountdown(deadline - Clock.UnscaledTime, EffectRpsContext.ResponseSeconds);
                yield return null;
            }
            round.SetHandsEnabled(false);
        }
        finally
        {
            End(asked);
        }
    }

    /// <summary>Opens the dialog with a round in place of cards. The first sign that is picked counts.</summary>
    (int Asked, LoadingScreenView Round) OpenRps(string title, string hint = "")
    {
        Begin(0, 0);
        var asked = Open(title, RoundTitleHeight);
        if (Dimmer is not null) Dimmer.Color = Color.Clear;
        if (scroll is not null) scroll.Node.Active = false;
        WriteHeading("", "");
        Write(statusText, "");
        spawned.Add(new Node("RoundGround", Layer ?? Node) { Size = new(1120, 790) }.Surface(Style.Panel.WithAlpha(1), corner: 24));
        var round = LoadingScreenView.CreateEffectOverlay(Layer ?? Node, sign => Number ??= HasEnded(asked) ? null : (int)sign);
        spawned.Add(round.Node);
        round.PrepareRound(title, hint);
        questionText = round.Title;
        return (asked, round);
    }

    static string NameOf(CardInstance? source) => source is null ? "" : CardText.Name(source.Definition);
}
