using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>As the center she sharpens the special damage of every Elmiren Taldomir.</summary>
public sealed class qBP02_041 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new PoisonousLoveBonus(card, host), new PoisonCatEffect(card)];

    sealed class PoisonousLoveBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override bool Applies(GameState state) => Controller.Stage.Center == Host;

        protected override bool Reaches(VeskamemStack member) => CardNames.Is(member, "Elmiren Taldomir") && Controller.Stage.All().Contains(member);

        protected override void Add(ContinuousEffectContext context) => context.AddNumeric(SpecialDamage.CenterBonusKey, 20);
    }

    sealed class PoisonCatEffect(CardInstance card) : ArtsEffect(card, "Poison Cat")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!Effects.PayBlueCheerOrVelBiro(Controller, self, Source, "Puedes: archive 1 blue cheer from this veskamem. ¿Usarlo?")) return;
            var opposing = state.Opponent(Controller).Stage;
            SpecialDamage.Deal(state, opposing.Center, 20, Source);
            SpecialDamage.Deal(state, VeskamemChoice.PickOne(opposing.Back, null, Prompts.OpposingMember), 20, Source);
        }
    }
}
