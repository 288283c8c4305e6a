using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD16;

/// <summary>Draws for a lucky die.</summary>
public sealed class qSD16_005 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new RoscavelStyleRunning(card)];

    sealed class RoscavelStyleRunning(CardInstance card) : ArtsEffect(card, "Roscavel Style Running")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (LuckyDie.Rolls(state, Controller)) Effects.Draw(Controller, 1);
        }
    }
}
