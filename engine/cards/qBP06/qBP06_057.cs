using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Exchanges a hand card.</summary>
public sealed class qBP06_057 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ArkenvosUndergroundLive(card)];

    sealed class ArkenvosUndergroundLive(CardInstance card) : ArtsEffect(card, "Arkenvo's Underground Live")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            Effects.Draw(Controller, 1);
            Quiet.Discard(Controller, 1, Prompts.HandCardToArchive);
        }
    }
}
