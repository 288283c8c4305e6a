using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>HP+10; the opponent pays for downing Roscavel Zormenda with a card.</summary>
public sealed class qBP05_085 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new AvilkorHpBonus(card, host);
        if (CardNames.Is(host, "Roscavel Zormenda")) yield return new AvilkorDownedPenalty(card, host);
    }

    sealed class AvilkorHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 10;
    }

    sealed class AvilkorDownedPenalty(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller);
            Quiet.Move(opponent.Hand.Cards.FirstOrDefault(), opponent.Hand, opponent.Archive);
        }
    }
}
