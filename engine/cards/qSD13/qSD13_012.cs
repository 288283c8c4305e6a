using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD13;

/// <summary>Gives up a stacked card to protect the back from special damage.</summary>
public sealed class qSD13_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KzEasyWin(card, host)];

    sealed class KzEasyWin(CardInstance card, VeskamemStack host) : CardAbility(card, host), IReplacementAbility
    {
        const string Active = "kz_easy_win_active";

        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, IsSpecialDamage: true, Veskamem: { } member } && Controller.Stage.Back.Contains(member)
            && evt.ActingPlayer == state.Opponent(Controller) && state.NonTurnPlayer == Controller
            && (UsedThisTurn(state, Active) || Host.Cards.Count > 1);

        public bool HasPrice(GameState state) => !UsedThisTurn(state, Active);

        public GameEvent Replace(GameEvent evt, GameState state)
        {
            if (!UsedThisTurn(state, Active))
            {
                if (!May("archive 1 veskamem stacked to this veskamem: instead during this turn, all of your back veskamem do not take special damage"))
                    return evt;
                var stacked = Host.Cards[0];
                Host.Cards.RemoveAt(0);
                Controller.Archive.PlaceOnTop(stacked);
                UseThisTurn(state, Active);
            }
            return evt.WithAmount(0);
        }
    }
}
