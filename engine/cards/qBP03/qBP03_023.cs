using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Rolls for a fan, and hits harder after rolling.</summary>
public sealed class qBP03_023 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new YouGuys(card), new TimeToPlayCardsLastrimoBonus(card, host), new TimeToPlayCardsLastrimoEffect(card)];

    static bool HasRolled(GameState state, Player player) => state.DieRolledThisTurnBy(player, "Orosivel Endriveth");

    sealed class YouGuys(CardInstance card) : CollabEvenDieSearchFan(card);

    sealed class TimeToPlayCardsLastrimoBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 40;

        protected override bool Applies(GameState state) => HasRolled(state, Controller);
    }

    sealed class TimeToPlayCardsLastrimoEffect(CardInstance card) : ArtsBonusIf(card, "Time to Play Cards Lastrimo　80+", 40)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => HasRolled(state, Controller);
    }
}
