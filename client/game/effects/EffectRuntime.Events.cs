using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.Game;

// What the match tells the cards.
public sealed partial class EffectRuntime
{
    public static GameEvent PhaseStarted(Player player, Phase phase) =>
        new() { Type = GameEventType.PhaseStarted, ActingPlayer = player, Phase = phase };

    public static GameEvent VeskamemPlaced(Player player, VeskamemStack stack) =>
        new() { Type = GameEventType.VeskamemPlaced, ActingPlayer = player, Veskamem = stack, Card = stack.TopCard };

    public static GameEvent Bloomed(Player player, VeskamemStack stack) =>
        new() { Type = GameEventType.VeskamemBloomed, ActingPlayer = player, Veskamem = stack };

    public static GameEvent Collabed(Player player, VeskamemStack stack) =>
        new() { Type = GameEventType.VeskamemCollabed, ActingPlayer = player, Veskamem = stack };

    public static GameEvent CheerAttached(Player player, VeskamemStack stack, CardInstance cheer) =>
        new() { Type = GameEventType.CheerAttached, ActingPlayer = player, Veskamem = stack, Card = cheer };

    public static GameEvent OshiSkillUsed(Player player, string? skillName) =>
        new() { Type = GameEventType.OshiSkillUsed, ActingPlayer = player, SkillOrArtName = skillName };
}
