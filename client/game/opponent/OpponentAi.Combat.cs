using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.Game;

// Whom the computer attacks next, and with what.
public static partial class OpponentAi
{
    const int MaxFirstAttacks = 32;

    /// <summary>One attack. The target may still be changed before it happens.</summary>
    public sealed class AttackMove
    {
        public required VeskamemStack Attacker { get; init; }
        public required ParsedArt Art { get; init; }
        public required VeskamemStack Target { get; set; }
        public int Expected { get; init; }
    }

    /// <summary>Names an attack, so that one which came to nothing isn't tried again.</summary>
    public static string AttackKey(AttackMove move) => $"{move.Attacker.InstanceId}|{move.Art.Name}|{move.Target.InstanceId}";

    public static AttackMove? NextAttack(
        Player? player, Player? opponent, bool isFirstTurnOfFirstPlayer, GameState? state, CardEffectRegistry? registry, IReadOnlySet<string>? excluded) =>
        PlanCombat(player, opponent, isFirstTurnOfFirstPlayer, state, registry, excluded);

    /// <summary>Plays the rest of the turn and the opponent's answer through, and returns the first attack of the best course.</summary>
    public static AttackMove? PlanCombat(
        Player? player, Player? opponent, bool firstTurn, GameState? state, CardEffectRegistry? registry, IReadOnlySet<string>? excluded)
    {
        if (player is null || opponent is null || firstTurn) return null;
        var theirs = opponent.Stage.All().Where(member => IsKnown(member, state)).ToList();
        if (player.Stage.Count == 0 || theirs.Count == 0) return null;

        var projection = new CombatProjection(player, [.. player.Stage.All()], opponent, theirs, state);
        AddOurAttacks(projection, player, opponent, state, registry, excluded);
        AddTheirAnswers(projection, player, opponent, state);

        var first = projection.Options.Where(option => option.Ours).OrderByDescending(projection.Promise).Take(MaxFirstAttacks).ToList();
        return Best(first, option => projection.Try(option, first.Count), above: double.NegativeInfinity)?.Move;
    }

    /// <summary>What an art does to a member, as far as that can be told beforehand.</summary>
    public static int EstimatedDamage(VeskamemStack attacker, ParsedArt art, VeskamemStack target, GameState? state, CardEffectRegistry? registry) =>
        PerformanceActions.KnownDamage(attacker, art, target, state, registry);

    /// <summary>Says in one line why nobody attacks.</summary>
    public static string WhyNoAttack(Player? player, Player? opponent, GameState state, CardEffectRegistry registry)
    {
        if (player is null || opponent is null) return "";
        if (opponent.Stage.Count == 0) return Loc.T("ai.no_targets");
        var reasons = new[] { player.Stage.Center, player.Stage.Collab }.OfType<VeskamemStack>()
            .GroupBy(member => PerformanceActions.UseArtsError(player, member, false) ?? WhyNoArt(member), member => CardText.Name(member.TopDefinition))
            .Select(members => $"{string.Join(", ", members.Distinct())}: {members.Key}").ToList();
        return reasons.Count == 0 ? Loc.T("ai.no_attackers") : string.Join(" / ", reasons);

        string WhyNoArt(VeskamemStack member)
        {
            var payable = ArtsData.For(member.TopDefinition).Where(art => PerformanceActions.CanPay(member, art, state, registry)).ToList();
            if (payable.Count == 0) return Loc.T("ai.cannot_pay");
            var legal = payable.Where(art => ArtsRules.CanUse(state, registry, member, art.Name)).ToList();
            if (legal.Count == 0) return Loc.T("ai.no_legal_arts");
            return legal.Any(art => PerformanceActions.ValidTargets(opponent, member, state, registry, art.Name).Count > 0)
                ? Loc.T("ai.no_attack_unknown") : Loc.T("ai.no_targets");
        }
    }

    static void AddOurAttacks(
        CombatProjection projection, Player player, Player opponent, GameState? state, CardEffectRegistry? registry, IReadOnlySet<string>? excluded)
    {
        for (var slot = 0; slot < 2; slot++)
        {
            if ((slot == 0 ? player.Stage.Center : player.Stage.Collab) is not { } attacker) continue;
            foreach (var art in ArtsData.For(attacker.TopDefinition))
            {
                if (PerformanceActions.UseArtsError(player, attacker, isFirstTurnOfFirstPlayer: false, art) is not null) continue;
                if (!(state is null ? ArtsCost.IsPaid(art.Cost, attacker.Attached, attacker) : PerformanceActions.CanPay(attacker, art, state, registry))) continue;
                foreach (var target in PerformanceActions.ValidTargets(opponent, attacker, state, registry, art.Name))
                {
                    if (!IsKnown(target, state)) continue;
                    var move = NewAttack(attacker, art, target, state, registry);
                    if (excluded?.Contains(AttackKey(move)) != true) projection.Add(move, slot, ours: true);
                }
            }
        }
    }

    static void AddTheirAnswers(CombatProjection projection, Player player, Player opponent, GameState? state)
    {
        var targets = PerformanceActions.ValidTargets(player, null, null, null, null);
        for (var slot = 2; slot < 4; slot++)
        {
            if ((slot == 2 ? opponent.Stage.Center : opponent.Stage.Collab) is not { } attacker || !IsKnown(attacker, state)) continue;
            foreach (var art in ArtsData.For(attacker.TopDefinition).Where(art => ArtsCost.IsPaid(art.Cost, attacker.Attached, attacker)))
                foreach (var target in targets)
                    projection.Add(NewAttack(attacker, art, target, state, registry: null), slot, ours: false);
        }
    }

    static AttackMove NewAttack(VeskamemStack attacker, ParsedArt art, VeskamemStack target, GameState? state, CardEffectRegistry? registry) => new()
    {
        Attacker = attacker,
        Art = art,
        Target = target,
        Expected = EstimatedDamage(attacker, art, target, state, registry),
    };

    static bool IsKnown(VeskamemStack member, GameState? state) => state is null || member.TopCard.FaceUp;

    static int LifeLostWith(VeskamemStack member) => member.NoLifeLossOnDown ? 0 : RulesResolution.LifeDamageOnDown(member.TopDefinition);
}
