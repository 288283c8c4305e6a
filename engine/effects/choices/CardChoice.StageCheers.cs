using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class CardChoice
{
    /// <summary>Cheers of several members are picked in two steps, first the member and then one of her cheers.</summary>
    /// <returns>Null when these are not such cheers, and the ordinary pick applies.</returns>
    static IReadOnlyList<CardInstance>? PickStageCheers(
        IReadOnlyList<CardInstance> candidates, int min, int max, Func<IReadOnlyList<CardInstance>, bool>? accept, string reason)
    {
        if (looking || !VeskamemChoice.IsInteractive || !candidates.All(card => card.Definition.CardType == CardType.Cheer || card.CountsAsCheer)) return null;
        if (Holders(candidates) is not { } holders || holders.Values.Distinct().Count() < 2) return null;
        var chooser = ChooserNow ?? candidates[0].Owner;
        var outer = ChoiceMetadata.Current;
        var partly = outer is { ValidatePartialSelection: true };
        using var scope = ChoiceMetadata.Scope("attached", outer?.Destination ?? "", validatePartialSelection: partly);
        var selected = new List<CardInstance>();
        while (selected.Count < max)
        {
            var options = candidates.Where(card => !selected.Contains(card) && CanComplete(card)).ToList();
            if (options.Count == 0) break;
            if (IsValid(selected, candidates, min, max, accept) && !Confirm(AbilityContext.CurrentSource, reason)) break;
            if (PickOneStageCheer(chooser, options, holders, reason) is not { } cheer) return [];
            selected.Add(cheer);
        }
        var stillThere = selected.TrueForAll(card => holders[card].Attached.Contains(card));
        return stillThere && IsValid(selected, candidates, min, max, accept) ? selected : [];

        bool CanComplete(CardInstance card)
        {
            List<CardInstance> started = [.. selected, card];
            var rest = candidates.Where(other => !started.Contains(other)).ToList();
            if (started.Count > max || started.Count + rest.Count < min) return false;
            if (accept is null) return true;
            if (partly) return accept(started);
            if (Completes([])) return true;
            return DefaultPick(rest, min - started.Count, max - started.Count, Completes) is { } completion && Completes(completion);

            bool Completes(IReadOnlyList<CardInstance> more) => IsValid([.. started, .. more], candidates, min, max, accept);
        }
    }

    static CardInstance? PickOneStageCheer(Player chooser, List<CardInstance> options, Dictionary<CardInstance, VeskamemStack> holders, string reason)
    {
        VeskamemStack? member;
        using (ChoiceMetadata.Scope("attached", "attached", selectionRole: "cheer_donor"))
            member = VeskamemChoice.PickFor(
                chooser, options.Select(card => holders[card]).Distinct(), null, "Elige de qué veskamem tomar la Cheer", forceChoice: true);
        if (member is null) return null;
        var cheers = options.Where(card => holders[card] == member).ToList();
        var cheer = Source is { } source ? Offered(source.PickOne(cheers, cheers, reason), cheers) : cheers.FirstOrDefault();
        return cheer is not null && member.Attached.Contains(cheer) ? cheer : null;
    }

    /// <summary>Who holds each card; null when one is offered twice or is not attached on a stage.</summary>
    static Dictionary<CardInstance, VeskamemStack>? Holders(IReadOnlyList<CardInstance> candidates)
    {
        var state = AbilityContext.CurrentState;
        var players = state is null ? candidates.Select(card => card.Owner).Distinct() : [state.Player1, state.Player2];
        var stacks = players.Where(player => player is not null).SelectMany(player => player.Stage.All()).ToList();
        var holders = new Dictionary<CardInstance, VeskamemStack>();
        foreach (var card in candidates)
            if (stacks.Find(stack => stack.Attached.Contains(card)) is not { } holder || !holders.TryAdd(card, holder)) return null;
        return holders;
    }
}
