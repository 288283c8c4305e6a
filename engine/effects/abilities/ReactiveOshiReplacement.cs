using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>An oshi skill that its player may use to change what is about to happen.</summary>
public abstract class ReactiveOshiReplacement(CardInstance source, string skillName) : CardAbility(source), IReplacementAbility
{
    public string SkillName { get; } = skillName;

    public bool AppliesTo(GameEvent evt, GameState state) => OshiSkillUse.CanUse(Source, SkillName) && Wants(evt, state);

    public bool HasPrice(GameState state) => true;

    public GameEvent Replace(GameEvent evt, GameState state) => OshiSkillUse.TryUse(Source, SkillName) ? Apply(evt, state) : evt;

    /// <summary>The same event with another amount, never below 0.</summary>
    protected static GameEvent WithAmount(GameEvent evt, int amount) => evt.WithAmount(Math.Max(0, amount));

    /// <summary>Damage that the opponent, in their own turn, is about to deal to a member of this side.</summary>
    protected bool FromOpponentOnTheirTurn(GameEvent evt, GameState state)
    {
        var opponent = state.Opponent(Controller);
        return evt.Type == GameEventType.DamageDealt && evt.ActingPlayer == opponent && state.TurnPlayer == opponent
            && evt.Veskamem is { } member && Controller.Stage.All().Contains(member);
    }

    protected abstract bool Wants(GameEvent evt, GameState state);

    protected abstract GameEvent Apply(GameEvent evt, GameState state);
}
