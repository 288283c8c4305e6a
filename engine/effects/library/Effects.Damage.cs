using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;

namespace VeskaTcg.Engine.Cards;

public static partial class Effects
{
    public static void RestoreHpToChosen(GameState state, Player player, int amount)
    {
        if (amount < 1) return;
        if (VeskamemChoice.PickFor(player, player.Stage.All(), stack => stack.DamageTaken > 0, Prompts.DamagedMember) is { } target)
            state.QueuedEvents.Add(CombatEngine.RestoreHp(target, amount, null));
    }

    /// <summary>Takes damage off a member. The event tells what she really had.</summary>
    public static void Heal(GameState state, Player player, VeskamemStack? member, int amount)
    {
        var healed = Math.Min(member?.DamageTaken ?? 0, amount);
        if (member is null || healed < 1) return;
        member.DamageTaken -= healed;
        state.QueuedEvents.Add(new() { Type = GameEventType.HpRestored, ActingPlayer = player, Veskamem = member, Amount = healed });
    }

    /// <summary>The same for a member of the player's choice; nobody is asked when nobody is hurt.</summary>
    public static void HealChosen(GameState state, Player player, int amount, Func<VeskamemStack, bool>? fits = null, string prompt = Prompts.OwnMember)
    {
        if (amount >= 1 && player.Stage.All().Any(member => member.DamageTaken > 0 && fits?.Invoke(member) != false))
            Heal(state, player, ChooseOwn(player, fits, prompt), amount);
    }

    /// <summary>The arts of these members deal more for the rest of the turn.</summary>
    public static void Strengthen(GameState state, IEnumerable<VeskamemStack> members, int amount)
    {
        foreach (var member in members) state.AddArtsBonusUntilEndOfTurn(member, amount);
    }

    /// <summary>The same for one member of the player's choice.</summary>
    public static void StrengthenChosen(GameState state, Player player, int amount, Func<VeskamemStack, bool>? fits = null)
    {
        if (ChooseOwn(player, fits) is { } member) state.AddArtsBonusUntilEndOfTurn(member, amount);
    }

    /// <param name="state">The match.</param>
    /// <param name="source">The card whose effect it is; its owner chooses.</param>
    /// <param name="pool">The members that may be hit.</param>
    /// <param name="amount">The damage to each.</param>
    /// <param name="count">How many are hit; all of them when there are no more.</param>
    /// <param name="lifeSafe">A member downed by these hits costs no life.</param>
    public static void SpecialDamageToChosen(
        GameState state, CardInstance source, IEnumerable<VeskamemStack?> pool, int amount, int count, bool lifeSafe)
    {
        var candidates = pool.OfType<VeskamemStack>().ToList();
        var targets = count < candidates.Count ? ChooseTargets(source.Owner, candidates, count) : candidates;
        foreach (var target in targets)
        {
            // What the art itself has downed still costs its life.
            var spare = lifeSafe && !target.IsDowned;
            var before = target.NoLifeLossOnDown;
            if (spare) target.NoLifeLossOnDown = true;
            SpecialDamage.Deal(state, target, amount, source);
            if (spare && !target.IsDowned) target.NoLifeLossOnDown = before;
        }
    }

    /// <summary>Special damage to the opposing center or collab, whichever the player of the card picks.</summary>
    public static void HitCenterOrCollab(GameState state, CardInstance source, int amount)
    {
        if (amount > 0) SpecialDamage.Deal(state, CenterOrCollab(source.Owner, state.Opponent(source.Owner)), amount, source);
    }

    /// <summary>The target player loses life, unless an ability of that player forbids it.</summary>
    public static void ReduceLifeByAbility(GameState state, CardInstance source, Player target, int amount = 1)
    {
        if (!AbilityLifeReductionPrevented(state, target, source.Owner)) target.LifeDamage += Math.Max(0, amount);
    }

    /// <summary>With three members named "Lembrino Narvesca" and qBP10-037 in the back, no ability takes life in the opponent's performance step.</summary>
    public static bool AbilityLifeReductionPrevented(GameState state, Player owner, Player? sourceOwner) =>
        sourceOwner is not null && sourceOwner != owner && sourceOwner == state.TurnPlayer && state.CurrentPhase == Phase.Performance
        && owner.Stage.Back.Exists(stack => stack.TopDefinition.CardNumber == "qBP10-037")
        && owner.Stage.All().Count(stack => CardNames.Is(stack.TopDefinition, "Lembrino Narvesca")) > 2;

    /// <summary>A Buzz member with qBP06-097 attached: the opponent's abilities leave her HP alone in the main step.</summary>
    public static bool OpponentHpChangesPrevented(GameState state, VeskamemStack target) =>
        AbilityContext.CurrentSource is { } source && source.Owner != target.TopCard.Owner && source.Owner == state.TurnPlayer
        && state.CurrentPhase == Phase.Main
        && target.TopDefinition.IsBuzz
        && target.Attached.Exists(card => card.Definition.CardNumber == "qBP06-097");

    static List<VeskamemStack> ChooseTargets(Player chooser, List<VeskamemStack> candidates, int count)
    {
        var targets = new List<VeskamemStack>();
        while (targets.Count < count
            && VeskamemChoice.PickFor(chooser, candidates, stack => !targets.Contains(stack), Prompts.OpposingMember) is { } target)
            targets.Add(target);
        return targets;
    }
}
