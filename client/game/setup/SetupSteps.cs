using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>The last steps before the first turn: life cards are dealt, and the stage is turned face up.</summary>
public static class SetupSteps
{
    public static List<CardInstance> DealLife(Player player)
    {
        var dealt = new List<CardInstance>();
        for (var left = player.Oshi?.Definition.Life ?? 0; left > 0 && player.CheerDeck.TakeFromTop() is { } card; left--)
        {
            card.FaceUp = false;
            player.Life.PlaceOnTop(card);
            dealt.Add(card);
        }
        return dealt;
    }

    /// <summary>How many cards were turned.</summary>
    public static int FlipStage(Player player)
    {
        RevealedPreReleaseEffect.InitializeOshi(player);
        var hidden = player.Stage.All().SelectMany(stack => stack.Cards).Where(card => !card.FaceUp).ToList();
        foreach (var card in hidden) card.FaceUp = true;
        return hidden.Count;
    }

    public static bool HasFaceDownStage(Player player) => player.Stage.All().Any(stack => stack.Cards.Exists(card => !card.FaceUp));
}
