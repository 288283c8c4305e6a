using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>In the opponent's turn, the attached card may be archived to take some damage off its member.</summary>
public class LeavesToSoftenDamage(CardInstance source, VeskamemStack host, int reduction, string offer) : CardAbility(source, host), IReplacementAbility
{
    public bool AppliesTo(GameEvent evt, GameState state) =>
        evt.Type == GameEventType.DamageDealt && evt.Veskamem == Host && state.TurnPlayer != Controller && Host.Attached.Contains(Source);

    public bool HasPrice(GameState state) => true;

    public GameEvent Replace(GameEvent evt, GameState state) =>
        May(offer) && Quiet.Archive(Source, Host) ? evt.WithAmount(Math.Max(0, (evt.Amount ?? 0) - reduction)) : evt;
}
