using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>As the center, shares a cheer with Dekkorin Ralbrino for special damage.</summary>
public sealed class qBP03_043 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new WannaEatTogether(card)];

    sealed class WannaEatTogether(CardInstance card) : ArtsEffect(card, "Wanna eat together?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var stage = Controller.Stage;
            if (stage.Center != self || !CardNames.Is(Controller.Oshi, "AMRISEL") || !stage.All().Any(IsDekkorin)) return;
            if (CardChoice.PickOptional(self.Attached, Effects.IsCheer, "Puedes pasar 1 cheer a Dekkorin: 50 de dano especial") is not { } cheer) return;
            if (Quiet.Reattach(cheer, self, VeskamemChoice.PickOne(stage.All(), IsDekkorin, "Elige a Dekkorin")))
                SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 50, Source);
        }

        static bool IsDekkorin(VeskamemStack member) => CardNames.Is(member, "Dekkorin Ralbrino");
    }
}
