using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Plays for an edge over red members, and brings Lidronels back.</summary>
public sealed class qBP03_071 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new UlvarinRockPaperScissors(card), new WelcomeBackMemberSheep(card)];

    sealed class UlvarinRockPaperScissors(CardInstance card) : ArtsEffect(card, "Ulvarin Rock Paper Scissors")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!CardChoice.Confirm(Source, "¿Jugar piedra-papel-tijera? Si ganas: Red Critical +30 este turno")) return;
            var won = state.Rng.Next(2) == 0;
            if (!won) return;
            self.ExtraCriticalColor = CardColor.Red;
            self.ExtraCriticalSource = Source;
            self.ExtraCriticalBonus = 30;
            self.ExtraCriticalOnTurn = state.TurnNumber;
            self.ExtraCriticalAbility = ArtName;
        }
    }

    sealed class WelcomeBackMemberSheep(CardInstance card) : BloomReturnFromArchive(card, "Lidronels");
}
