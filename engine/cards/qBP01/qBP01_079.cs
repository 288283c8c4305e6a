using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hits a back member.</summary>
public sealed class qBP01_079 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IllWowYou(card)];

    sealed class IllWowYou(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => SpecialDamage.Deal(
            state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, null, Prompts.OpposingMember), 20, Source);
    }
}
