using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Plays for an edge over red members, and brings Lidronels back.</summary>
public sealed class qBP03_071 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new UlvarinRockPaperScissors(card, host), new WelcomeBackMemberSheep(card)];

    sealed class UlvarinRockPaperScissors(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Ulvarin Rock Paper Scissors")
    {
        // Played before the damage is counted, so that this art has the edge too.
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (CardChoice.Confirm(Source, "¿Jugar piedra-papel-tijera? Si ganas: Red Critical +30 este turno") && state.Rng.Next(2) == 0) GainEdge(state);
            return damageSoFar;
        }

        void GainEdge(GameState state)
        {
            host.ExtraCriticalColor = CardColor.Red;
            host.ExtraCriticalSource = Source;
            host.ExtraCriticalBonus = 30;
            host.ExtraCriticalOnTurn = state.TurnNumber;
            host.ExtraCriticalAbility = ArtName;
        }
    }

    sealed class WelcomeBackMemberSheep(CardInstance card) : BloomReturnFromArchive(card, "Lidronels");
}
