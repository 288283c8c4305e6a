using System.Collections;
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// Life cards are dealt, and everybody sees who is on the stage.
public sealed partial class GameStartController
{
    IEnumerator RunLifeAndFlip()
    {
        var rival = state.Opponent(local);
        var (own, others) = (SetupSteps.DealLife(local), SetupSteps.DealLife(rival));
        var rivalDeal = StartRoutine(setupAnimator.AnimateLifeDeal(PlayerSide.Opponent, others, SlotCenter(ZoneId.CheerDeck, PlayerSide.Opponent)));
        yield return setupAnimator.AnimateLifeDeal(PlayerSide.Player, own, SlotCenter(ZoneId.CheerDeck));
        if (rivalDeal.IsRunning) yield return rivalDeal;
        presenter.RenderAll();
        if (TutorialRun.Active)
        {
            yield return Tutorial("setup.life");
            yield return TrimLifeForTutorial(rival);
        }

        var hidden = OpponentStageViews(rival);
        var turned = false;
        yield return setupAnimator.AnimateFlip(hidden.ConvertAll(pair => pair.View), Reveal);
        // The match needs the cards turned, even if nobody could show it.
        Reveal();
        presenter.RenderAll();
        yield return Tutorial("setup.flip");

        void Reveal()
        {
            if (turned) return;
            turned = true;
            SetupSteps.FlipStage(local);
            SetupSteps.FlipStage(rival);
            foreach (var (view, stack) in hidden)
            {
                view.BindStack(stack, faceDown: false);
                view.UpsideDown();
            }
        }
    }

    List<(CardView View, VeskamemStack Stack)> OpponentStageViews(Player rival)
    {
        var views = new List<(CardView, VeskamemStack)>();
        Collect(views, ZoneId.Center, 0, rival.Stage.Center);
        Collect(views, ZoneId.Collab, 0, rival.Stage.Collab);
        for (var i = 0; i < rival.Stage.Back.Count; i++) Collect(views, ZoneId.Back, i, rival.Stage.Back[i]);
        return views;
    }

    void Collect(List<(CardView, VeskamemStack)> into, ZoneId zone, int index, VeskamemStack? stack)
    {
        if (stack is not null && presenter.GetCardViewAt(PlayerSide.Opponent, zone, index) is { } view) into.Add((view, stack));
    }

    IEnumerator TrimLifeForTutorial(Player rival)
    {
        yield return TrimLife(local, PlayerSide.Player, TutorialScript.PlayerLife);
        yield return TrimLife(rival, PlayerSide.Opponent, TutorialScript.RivalLife);
        TutorialScript.ArrangePlayerCheers(local);
        presenter.RenderAll();
    }

    IEnumerator TrimLife(Player player, PlayerSide side, int keep)
    {
        while (player.Life.Count > keep && player.Life.TakeFromTop() is { } card)
        {
            card.FaceUp = false;
            player.CheerDeck.PlaceOnTop(card);
            yield return setupAnimator.AnimateFlyingCard(card, SlotCenter(ZoneId.Life, side), SlotCenter(ZoneId.CheerDeck, side), faceDown: true);
            presenter.RenderAll();
        }
    }
}
