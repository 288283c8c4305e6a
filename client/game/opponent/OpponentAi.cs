using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

/// <summary>The computer's judgment: what it would do in a player's place. The same match always gives the same answer.</summary>
public static partial class OpponentAi
{
    /// <summary>A member on the stage, and the card in the hand that she blooms into.</summary>
    public sealed record BloomMove(VeskamemStack Target, CardInstance Card);

    /// <summary>A support in the hand, and the member who gets it if it stays with one.</summary>
    public sealed record SupportMove(CardInstance Card, VeskamemStack? AttachTo);

    /// <summary>The member whom a cheer helps most; those who can attack at once count double.</summary>
    public static VeskamemStack? CheerTarget(Player? player, CardInstance? cheer, GameState? state, CardEffectRegistry? registry)
    {
        var members = InPriorityOrder(player);
        if (members.FirstOrDefault() is not { } first || cheer is null) return members.FirstOrDefault();
        return Best(members, Gain, above: 0) ?? first;

        double Gain(VeskamemStack member) =>
            (ResourceValue(member, state, registry, cheer) - ResourceValue(member, state, registry, null))
            * (IsInFront(player!, member) && !member.Resting ? 2 : 1);
    }

    /// <param name="player">Who uses the skill.</param>
    /// <param name="opponent">The other player.</param>
    /// <param name="implemented">Whether the game knows what the skill does, and would let it be used now.</param>
    /// <param name="alreadyTried">Skills that are not offered again.</param>
    /// <param name="preparationOnly">Only skills that bring cards, which are best used first.</param>
    public static CardSkillText? NextOshiSkill(
        Player? player, Player opponent, Func<CardSkillText, bool>? implemented, ICollection<CardSkillText> alreadyTried, bool preparationOnly)
    {
        return player?.Oshi?.Definition.Skills.FirstOrDefault(skill =>
        {
            if (skill is null || alreadyTried.Contains(skill)) return false;
            var prepares = ContainsAny(skill.Text, "draw", "search", "reveal");
            return (prepares || !preparationOnly)
                && !OshiSkills.IsReactive(skill) && !ContainsAny(skill.Text, "opponent's turn")
                && OshiSkills.UseError(player, skill) is null
                && !DrainsLowDeck(player, skill.Text)
                && implemented?.Invoke(skill) != false
                && (!OshiSkills.IsSp(skill) || IsWorthTheOneUse(prepares));
        });

        // An SP skill can be used once in a match: it waits until the match is close, or until it finishes it.
        bool IsWorthTheOneUse(bool prepares) =>
            player.Life.Count < 4 || opponent.Life.Count < 4
            || opponent.Life.Count < 5 && IsReady(player.Stage.Center) && IsReady(player.Stage.Collab)
            || prepares && player.Hand.Count <= 2;

        static bool IsReady(VeskamemStack? member) => member is { Resting: false } && PrintedReadiness(member.TopDefinition, member) > 0;
    }

    public static BloomMove? NextBloom(Player? player, bool isPlayerFirstTurn)
    {
        if (player is null || isPlayerFirstTurn) return null;
        var moves =
            from member in InPriorityOrder(player)
            from card in player.Hand.Cards
            where MainPhaseActions.BloomError(player, member, card, isPlayerFirstTurn: false) is null
            select new BloomMove(member, card);
        return Best(moves, Score, above: double.NegativeInfinity);

        double Score(BloomMove move)
        {
            var (member, card) = (move.Target, move.Card.Definition);
            var ready = PrintedReadiness(card, member);
            var isInFront = IsInFront(player, member);
            // Who attacks well now and is in no danger stays as she is.
            if (isInFront && ready < PrintedReadiness(member.TopDefinition, member) && member.RemainingHp > 40) return double.NegativeInfinity;
            if (!isInFront && card.Skills.Any(skill => DrainsLowDeck(player, skill.Text))) return double.NegativeInfinity;
            return 0.3 * (card.Hp ?? 0) + ready * (isInFront ? 4 : 2) + 12 * card.Skills.Count;
        }
    }

    public static CardInstance? NextPlacement(Player? player)
    {
        if (player is null) return null;
        return Best(player.Hand.Cards.Where(card => MainPhaseActions.PlaceVeskamemError(player, card) is null), Score, above: double.NegativeInfinity);

        double Score(CardInstance card)
        {
            var later = player.Hand.Cards
                .Where(other => other != card && other.Definition.BloomLevel > card.Definition.BloomLevel && CardNames.Is(other, card.Definition.Name))
                .Select(other => 0.15 * (other.Definition.Hp ?? 0)).DefaultIfEmpty().Max();
            return 0.4 * (card.Definition.Hp ?? 0) + later + (CardNames.Is(card, player.Oshi?.Definition.Name) ? 12 : 0);
        }
    }

    /// <summary>A support that would do nothing useful is kept.</summary>
    public static SupportMove? NextSupport(
        Player? player, bool isFirstTurnOfFirstPlayer, Func<CardInstance, bool>? eligible, ICollection<int>? excluded)
    {
        if (player is null) return null;
        var moves = player.Hand.Cards
            .Where(card => card.Definition.CardType == CardType.Support && excluded?.Contains(card.InstanceId) != true
                && MainPhaseActions.SupportError(player, card, isFirstTurnOfFirstPlayer) is null && eligible?.Invoke(card) != false)
            .Select(card => new SupportMove(card, MainPhaseActions.IsAttachSupport(card.Definition) ? AttachHost(player, card.Definition) : null))
            .Where(move => move.AttachTo is not null || !MainPhaseActions.IsAttachSupport(move.Card.Definition));
        return Best(moves, move => SupportValue(player, move.Card.Definition), above: 0);
    }

    /// <summary>The back member who would attack harder than the center can.</summary>
    public static VeskamemStack? NextBatonPass(Player? player, GameState state, CardEffectRegistry registry) =>
        player?.Stage.Center is not { } center ? null
            : Best(player.Stage.Back.Where(member => MainPhaseActions.BatonPassError(player, member, state) is null),
                member => BestPayable(member, state, registry), above: BestPayable(center, state, registry));

    public static VeskamemStack? NextCollab(Player? player, GameState state, CardEffectRegistry registry)
    {
        if (player is null) return null;
        return Best(player.Stage.Back.Where(member => MainPhaseActions.CollabError(player, member) is null && IsWorthACard(member)), Score, above: -1);

        // A collab puts the top card of the deck into the veska Power.
        bool IsWorthACard(VeskamemStack member) => player.Deck.Count > LowDeck || BestPayable(member, state, registry) > 0;

        double Score(VeskamemStack member) =>
            1000d * BestPayable(member, state, registry)
            + 300 * member.TopDefinition.Skills.Count(skill => skill.Kind == "collab effect")
            + 10 * Math.Floor(ResourceValue(member, state, registry, null))
            + member.RemainingHp;
    }

    static IReadOnlyList<VeskamemStack> InPriorityOrder(Player? player) => player is null ? [] : [.. player.Stage.All()];

    static bool IsInFront(Player player, VeskamemStack member) => member == player.Stage.Center || member == player.Stage.Collab;

    static VeskamemStack? AttachHost(Player player, CardDefinition support) =>
        player.Stage.All().FirstOrDefault(member => SupportRules.CanAttachTo(support, member));

    /// <summary>The first of the best, when it is better than the bar.</summary>
    static T? Best<T>(IEnumerable<T> candidates, Func<T, double> value, double above) where T : class
    {
        T? best = null;
        foreach (var candidate in candidates)
        {
            var worth = value(candidate);
            if (worth <= above) continue;
            (best, above) = (candidate, worth);
        }
        return best;
    }

    static bool ContainsAny(string? text, params ReadOnlySpan<string> words)
    {
        foreach (var word in words)
            if (text?.Contains(word, StringComparison.OrdinalIgnoreCase) == true) return true;
        return false;
    }
}
