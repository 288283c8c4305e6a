using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTCG.Game;

/// <summary>The steps of a turn that need no decision; every kind of player's turn is made of them.</summary>
public sealed class TurnFlow
{
    readonly HashSet<Player> hasPlayedATurn = [];

    /// <summary>True until the end of the player's first own turn.</summary>
    public bool IsFirstTurnFor(Player player) => !hasPlayedATurn.Contains(player);

    public void MarkTurnTaken(Player player) => hasPlayedATurn.Add(player);

    public ResetResult ResetPhase(Player player, int turnNumber)
    {
        var result = new ResetResult();
        if (IsFirstTurnFor(player)) return result;
        foreach (var stack in player.Stage.All())
        {
            if (stack.SkipNextReset)
                stack.SkipNextReset = false;
            else if (stack.Resting && TurnEngine.StandsUp(player, stack, Math.Max(turnNumber, 1)))
            {
                stack.Resting = false;
                result.Activated.Add(stack);
            }
        }
        if (player.Stage.Collab is { } collab)
        {
            player.Stage.Collab = null;
            collab.Resting = TurnEngine.RestsAfterCollabReturn(player, collab);
            player.Stage.Back.Add(collab);
            result.CollabMovedToBack = collab;
            result.Activated.Remove(collab);
        }
        player.ResetPerTurnFlags();
        return result;
    }

    /// <summary>Null when the deck is empty.</summary>
    public static CardInstance? DrawPhase(Player player)
    {
        if (player.Deck.TakeFromTop() is not { } card) return null;
        card.FaceUp = true;
        player.Hand.PlaceOnTop(card);
        return card;
    }

    /// <summary>The cheer lies in no zone until it is attached. Null when the cheer deck is empty.</summary>
    public static CardInstance? RevealCheer(Player player)
    {
        if (player.CheerDeck.TakeFromTop() is not { } cheer) return null;
        cheer.FaceUp = true;
        return cheer;
    }

    /// <summary>A revealed cheer that no member can take goes back where it came from.</summary>
    public static void ReturnCheer(Player player, CardInstance cheer)
    {
        cheer.FaceUp = false;
        player.CheerDeck.PlaceOnTop(cheer);
    }

    public static bool AttachCheer(Player player, CardInstance? cheer, VeskamemStack? target)
    {
        if (cheer is null || target is null || !IsOnStage(player, target)) return false;
        target.Attached.Add(cheer);
        return true;
    }

    /// <summary>Who may take an empty center: the active back members, or all of them when every one rests.</summary>
    public static List<VeskamemStack> RecenterCandidates(Player player)
    {
        if (player.Stage.Center is not null) return [];
        var active = player.Stage.Back.Where(CanBeChosen).ToList();
        return active.Count > 0 ? active : [.. player.Stage.Back];
    }

    public static bool Recenter(Player player, VeskamemStack? chosen)
    {
        if (chosen is null || player.Stage.Center is not null || !player.Stage.Back.Remove(chosen)) return false;
        player.Stage.Center = chosen;
        return true;
    }

    public static bool IsOnStage(Player player, VeskamemStack stack) => player.Stage.All().Contains(stack);

    public static bool CanBeChosen(VeskamemStack? stack) => stack is { Resting: false };
}
