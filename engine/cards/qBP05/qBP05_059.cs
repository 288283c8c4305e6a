using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Draws under her own oshi.</summary>
public sealed class qBP05_059 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TheOneAndOnly(card)];

    sealed class TheOneAndOnly(CardInstance card) : ArtsEffect(card, "The One and Only")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardNames.Is(Controller.Oshi, "Borvintel Aldomeer")) Effects.Draw(Controller, 1);
        }
    }
}
