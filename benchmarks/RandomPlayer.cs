using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Qa;

namespace VeskaTcg.Bench;

/// <summary>Takes any of the moves that the board offers, or ends the phase, each as likely as the other. Only dialogs it answers with care.</summary>
sealed class RandomPlayer(UnattendedMatch match, Random chance) : ScriptedPlayer(match.Scene, match.Turns, Scenes.Find<GameStartController>()!)
{
    readonly BoardHand hand = new(match.Scene);

    protected override VeskamemStack Choose(List<VeskamemStack> candidates) => candidates[chance.Next(candidates.Count)];

    protected override VeskamemStack CheerTarget(CardInstance cheer) => Choose([.. Me.Stage.All()]);

    protected override bool PlayMain() => TakeAny([.. Me.Hand.Cards.SelectMany(Drops), .. Me.Stage.All().Select(hand.SlotOf).Append(hand.Slot(ZoneId.Oshi)).SelectMany(Menu)]);

    protected override bool Attack() => TakeAny([.. Me.Stage.All().Select(hand.SlotOf).SelectMany(Menu)]);

    IEnumerable<Func<bool>> Drops(CardInstance card)
    {
        if (card.Definition.CardType == CardType.Support && !MainPhaseActions.IsAttachSupport(card.Definition))
        {
            // One that is used up only asks: the card stays in the hand until the answer.
            yield return () => hand.Drop(card, hand.Slot(ZoneId.Center)) || match.Turns.IsResolvingAction;
        }
        else if (MainPhaseActions.PlaceVeskamemError(Me, card) is null)
            yield return () => hand.Drop(card, hand.Slot(ZoneId.Back, Me.Stage.Back.Count));
        else
            foreach (var member in Me.Stage.All()) yield return () => hand.Drop(card, hand.SlotOf(member));
    }

    IEnumerable<Func<bool>> Menu(CardSlot slot)
    {
        var member = Me.Stage.All().FirstOrDefault(stack => hand.SlotOf(stack) == slot);
        var justLooking = Loc.T("card.show_attached", member?.Cards.Count - 1 + member?.Attached.Count ?? 0);
        hand.Click(slot);
        var options = match.Scene.Menu.IsOpen ? match.Scene.Menu.Options.ToList() : [];
        match.Scene.Menu.Close();
        return options.Where(option => option.Enabled && option.Label != justLooking).Select(option => (Func<bool>)(() => hand.Choose(slot, option.Label)));
    }

    /// <summary>What the board refuses is no move, so the next one is tried.</summary>
    bool TakeAny(Func<bool>[] moves)
    {
        Func<bool>?[] order = [.. moves, null];
        chance.Shuffle(order);
        return order.TakeWhile(move => move is not null).Any(move => move!());
    }
}
