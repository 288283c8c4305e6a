using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD16;

/// <summary>Is stronger this turn for every 62J on the stage.</summary>
public sealed class qSD16_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new _62JThankYouSoMuch(card, host)];

    sealed class _62JThankYouSoMuch(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Effects.AttachedNamed(Controller, "62J") is var fans and > 0) state.AddArtsBonusUntilEndOfTurn(Host, 10 * fans);
        }
    }
}
