using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A bloom or collab effect, as the printed skill says.</summary>
abstract class PrintedEntrance(CardInstance source, VeskamemStack host, CardSkillText skill) : CardAbility(source, host), IAutomaticAbility, INamedAbility
{
    readonly GameEventType type = skill.Kind == "bloom effect" ? GameEventType.VeskamemBloomed : GameEventType.VeskamemCollabed;

    public string SkillName { get; } = skill.Name ?? "";

    public bool IsTriggeredBy(GameEvent evt, GameState state) => evt.Type == type && evt.Veskamem == Host && evt.ActingPlayer == Controller;

    public abstract void Resolve(GameState state);
}
