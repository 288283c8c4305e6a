using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Rolls 3 dice to hit the opposing center.</summary>
public sealed class qBP04_058 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ShallWeTestYourFate(card)];

    sealed class ShallWeTestYourFate(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (!CardChoice.Confirm(Source, "¿Tirar el dado 3 veces?")) return;
            var odd = Enumerable.Range(0, 3).Count(_ => Quiet.Die(state, Controller) % 2 == 1);
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10 * odd, Source);
        }
    }
}
