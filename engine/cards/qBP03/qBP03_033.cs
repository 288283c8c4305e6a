using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Hits the opposing center, above all one with a tool.</summary>
public sealed class qBP03_033 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GonnaGiveItMyAll(card)];

    sealed class GonnaGiveItMyAll(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (state.Opponent(Controller).Stage.Center is { } center)
                SpecialDamage.Deal(state, center, center.Attached.Exists(Effects.IsTool) ? 30 : 10, Source);
        }
    }
}
