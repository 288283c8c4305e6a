using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Her dance heals everyone with a tool.</summary>
public sealed class qBP03_022 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new PassionateBellyDancer(card)];

    sealed class PassionateBellyDancer(CardInstance card) : ArtsEffect(card, "Passionate Belly Dancer")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!CardNames.Is(Controller.Oshi, "Lembrino Narvesca")) return;
            foreach (var member in Controller.Stage.All())
                if (member.Attached.Exists(Effects.IsTool)) Effects.Heal(state, Controller, member, 10);
        }
    }
}
