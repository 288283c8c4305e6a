/*
 * Holds the main phase rules as checks that return a refusal text or null, and the moves that
 * depend on them. PlaceVeskamem, Bloom and Collab run their own check again before they change
 * anything, so a refused call leaves the player's cards where they were. Baton pass and support
 * cards are only checked here. The order of the tests decides which text the player sees when
 * several rules are broken, and the early ones guard the later ones against null.
 */
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Qa;

namespace VeskaTCG.Game;

/// <summary>What a player may do in the main phase, and why not: a refusal is a text for the player, nothing means yes.</summary>
public static class MainPhaseActions
{
    public static string? PlaceVeskamemError(Player player, CardInstance? card)
    {
        // This also proves that the card and its definition aren't null, which the lines below
        // rely on.
        if (HandCardError(player, card) is { } refusal) return refusal;
        if (card!.Definition.CardType != CardType.Veskamem) return Loc.T("rules.not_veskamem");
        if (card.Definition.BloomLevel is not (BloomLevel.Debut or BloomLevel.Spot)) return Loc.T("rules.only_debut_spot");
        if (!player.Stage.HasRoomFor(1)) return Loc.T("rules.stage_full");
        // Room on the whole stage isn't enough: with four in the back row a fifth may come, with
        // five none.
        return player.Stage.Back.Count >= PlacementFlow.MaxBack ? Loc.T("rules.back_full") : null;
    }

    /// <summary>The member takes the last place of the back row.</summary>
    public static bool PlaceVeskamem(Player player, CardInstance card)
    {
        if (PlaceVeskamemError(player, card) is not null) return false;
        player.Hand.Remove(card);
        var stack = VeskamemStack.Create(card, faceUp: true);
        // BloomError reads this flag, so a member can't bloom in the turn she is placed.
        stack.PlacedOnStageThisTurn = true;
        player.Stage.Back.Add(stack);
        return true;
    }

    public static string? BloomError(Player player, VeskamemStack? target, CardInstance? card, bool isPlayerFirstTurn)
    {
        // The target comes first because her top card is read before any rule is tested.
        if (target is null) return Loc.T("rules.invalid_card");
        if (HandCardError(player, card) is { } refusal) return refusal;
        var (next, top) = (card!.Definition, target.TopDefinition);
        if (next.CardType != CardType.Veskamem) return Loc.T("rules.not_veskamem");
        if (isPlayerFirstTurn) return Loc.T("rules.no_bloom_first_turn");
        if (target.PlacedOnStageThisTurn) return Loc.T("rules.entered_this_turn");
        if (target.BloomedThisTurn && !TestingRules.CanRepeatBloom) return Loc.T("rules.already_bloomed");
        if (top.BloomLevel == BloomLevel.Spot) return Loc.T("rules.spot_no_bloom_in");
        if (next.BloomLevel == BloomLevel.Debut) return Loc.T("rules.no_bloom_to_debut");
        if (next.BloomLevel == BloomLevel.Spot) return Loc.T("rules.spot_no_bloom_out");
        if (!CardAliases.ShareName(top, next)) return Loc.T("rules.same_name");
        // Debut to Second is a jump and needs BloomRules to allow it; Debut and Spot cards from
        // the hand have been turned away above.
        if (!IsNextLevel(top.BloomLevel, next.BloomLevel) && !BloomRules.IgnoresLevel(player, target, next)) return Loc.T("rules.bad_level_jump");
        var hp = next.Hp ?? 0;
        // Damage stays on the member, so the new card must have more HP than that: with 100 HP, 90
        // damage passes and 100 is refused. A card without HP counts as 0 and is refused even
        // undamaged.
        return target.DamageTaken >= hp ? Loc.T("rules.hp_below_damage", hp, target.DamageTaken) : null;
    }

    public static bool Bloom(Player player, VeskamemStack target, CardInstance card, bool isPlayerFirstTurn)
    {
        if (BloomError(player, target, card, isPlayerFirstTurn) is not null) return false;
        player.Hand.Remove(card);
        target.Bloom(card);
        return true;
    }

    public static string? CollabError(Player player, VeskamemStack? back)
    {
        if (back is null) return Loc.T("rules.no_veskamem");
        if (player.Stage.Collab is not null) return Loc.T("rules.collab_taken");
        if (player.CollabUsedThisTurn) return Loc.T("rules.collab_used");
        if (!player.Stage.Back.Contains(back)) return Loc.T("rules.must_be_back");
        if (back.Resting) return Loc.T("rules.resting_no_collab");
        // Collab moves the deck's top card to veska Power, so an empty deck rules it out.
        return player.Deck.Count == 0 ? Loc.T("rules.deck_empty_no_veskapower") : null;
    }

    /// <summary>Moves the member to the front. The deck's top card becomes veska Power and is returned.</summary>
    public static CardInstance? Collab(Player player, VeskamemStack back)
    {
        // The card is taken only after the check has passed, so a refusal costs nothing; null
        // means that nobody moved.
        if (CollabError(player, back) is not null || player.Deck.TakeFromTop() is not { } power) return null;
        power.FaceUp = false;
        player.VeskaPower.PlaceOnTop(power);
        player.Stage.Back.Remove(back);
        player.Stage.Collab = back;
        player.CollabUsedThisTurn = true;
        return power;
    }

    /// <summary>Without a match the cost is the printed one.</summary>
    public static string? BatonPassError(Player player, VeskamemStack? back, GameState? state)
    {
        if (back is null) return Loc.T("rules.no_veskamem");
        if (player.BatonPassUsedThisTurn) return Loc.T("rules.baton_used");
        if (player.PositionsLockedThisTurn) return Loc.T("rules.positions_locked");
        if (player.Stage.Center is not { } center) return Loc.T("rules.no_center");
        if (center.Resting) return Loc.T("rules.center_resting");
        if (!player.Stage.Back.Contains(back)) return Loc.T("rules.must_be_back_veskamem");
        if (back.Resting) return Loc.T("rules.veskamem_resting");
        // The center pays, since she is the one whose cost and attached cards are read here.
        var cost = state is null ? center.TopDefinition.BatonPassCost : BatonPassAction.CostFor(center, state, registry: null);
        var (missing, enough) = Match(cost, center.Attached.Where(BatonPassAction.IsUsableAsCheer));
        if (missing is { } color) return Loc.T("rules.missing_cheer", color);
        // The number in this text is the whole cost, coloured symbols included, and not just what
        // is lacking.
        return enough ? null : Loc.T("rules.needs_cheer", cost.Count);
    }

    /// <summary>Tools, mascots and fans stay with a member; every other support is used up.</summary>
    public static bool IsAttachSupport(CardDefinition? support) =>
        support is { CardType: CardType.Support, SupportSubtype: SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan };

    public static string? SupportError(Player player, CardInstance? card, bool isFirstTurnOfFirstPlayer)
    {
        if (HandCardError(player, card) is { } refusal) return refusal;
        var support = card!.Definition;
        if (support.CardType != CardType.Support) return Loc.T("rules.not_support");
        // The turn and usage limits below bind limited cards only; any other support passes here.
        if (!support.IsLimited) return null;
        if (isFirstTurnOfFirstPlayer && !SupportRules.AllowedOnFirstTurn(player, support)) return Loc.T("rules.limited_first_turn");
        return player.CanUseAnotherLimited ? null : Loc.T("rules.limited_used");
    }

    static string? HandCardError(Player player, CardInstance? card)
    {
        if (card?.Definition is null) return Loc.T("rules.invalid_card");
        return player.Hand.Cards.Contains(card) ? null : Loc.T("rules.not_in_hand");
    }

    /// <summary>
    /// First to First and Second to Second count as valid steps too, so a member can bloom without
    /// rising a level.
    /// </summary>
    static bool IsNextLevel(BloomLevel from, BloomLevel to) => (from, to) is
        (BloomLevel.Debut, BloomLevel.First) or (BloomLevel.First, BloomLevel.First)
        or (BloomLevel.First, BloomLevel.Second) or (BloomLevel.Second, BloomLevel.Second);

    /// <summary>Each coloured symbol takes a cheer of its own; the others must be enough for the colourless ones.</summary>
    static (CardColor? Missing, bool Enough) Match(IReadOnlyList<CardColor> cost, IEnumerable<CardInstance> cheers)
    {
        // A cheer without a colour counts as colourless. The list is a copy, so striking out
        // colours below leaves the attached cards alone.
        var colors = cheers.Select(cheer => cheer.Definition.Color ?? CardColor.Colorless).ToList();
        // Remove strikes out one cheer per symbol, so a cost of A, A with cheers A, B fails on the
        // second A.
        foreach (var color in cost)
            if (color != CardColor.Colorless && !colors.Remove(color)) return (color, false);
        // What is left pays for colourless symbols whatever its colour: cost A, colourless with
        // cheers A, B leaves B, and one is enough. Counting after the loop makes the order of the
        // symbols irrelevant.
        return (null, colors.Count >= cost.Count(color => color == CardColor.Colorless));
    }
}
