/*
 * Lets the player throw a sign and then shows how the round went. Both iterators follow one path:
 * Begin, Open, which returns a token for this question, a wait that ends by time or once the token
 * has ended, and End in a finally block, which runs on an early exit too.
 */
using System.Collections;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

// Rock-paper-scissors that a card makes the players play.
public sealed partial class CardChooserView
{
    const double ResultSeconds = 1.1;

    /// <summary>
    /// The index is the sign's number: it is offered as 0 to 2 and cast to HandSign, so the order
    /// must match that enum.
    /// </summary>
    static readonly string[] SignKeys = ["rps.rock", "rps.paper", "rps.scissors"];

    /// <summary>Shows what both have thrown, and who wins.</summary>
    public IEnumerator ShowRpsResult(CardInstance? source, EffectRpsContext game, bool localIsLeft)
    {
        Begin(0, 0);
        var asked = Open(Loc.T("rps.effect_choose", game.Round));
        try
        {
            ShowSource(source);
            // The local sign goes in as the left one, so LeftWins means that the local player won.
            // If he sits right and the signs are 0 and 1, mine is 1 and theirs 0.
            var (mine, theirs) = localIsLeft ? (game.LeftSign, game.RightSign) : (game.RightSign, game.LeftSign);
            Write(contextText, $"{game.LeftName}: {Loc.T(SignKeys[game.LeftSign])}  ·  {game.RightName}: {Loc.T(SignKeys[game.RightSign])}");
            Write(TitleText, Loc.T(RockPaperScissors.Resolve((HandSign)mine, (HandSign)theirs) switch
            {
                RpsOutcome.LeftWins => "rps.you_win",
                RpsOutcome.RightWins => "rps.you_lose",
                _ => "rps.effect_tie",
            }));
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
        // Cleared before the wait, which would otherwise end at once on an older answer.
        Number = null;
        Begin(0, 0);
        var asked = Open(Loc.T("rps.effect_choose", game.Round));
        try
        {
            ShowSource(source);
            if (YesButton is null) yield break;
            OfferNumbers(0, SignKeys.Length - 1, sign => Loc.T(SignKeys[sign]));
            // When the time runs out Number stays null, which tells the caller that nothing was
            // chosen.
            var deadline = Clock.UnscaledTime + EffectRpsContext.ResponseSeconds;
            while (Number is null && !HasEnded(asked) && Clock.UnscaledTime < deadline) yield return null;
        }
        finally
        {
            End(asked);
        }
    }
}
