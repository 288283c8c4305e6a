using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Burns cheers to hit the opposing back, and the center for all that the back has suffered.</summary>
public sealed class qBP01_087 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RainMantra(card), new WaveMantra(card)];

    sealed class RainMantra(CardInstance card) : ArtsEffect(card, "Rain Mantra")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage.Back;
            if (!PaysCheer(self, Effects.IsCheer, "archive 1 cheer from this veskamem", helps: opposing.Count > 0)) return;
            foreach (var member in opposing.ToList()) SpecialDamage.Deal(state, member, 20, Source);
        }
    }

    sealed class WaveMantra(CardInstance card) : ArtsEffect(card, "Wave Mantra")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (!PaysTwoCheers(self, Effects.IsCheer, "Puedes archivar 2 cheers", helps: opposing.Back.Exists(member => member.DamageTaken > 0))) return;
            SpecialDamage.Deal(state, opposing.Center, opposing.Back.Sum(member => member.DamageTaken), Source);
        }
    }
}
