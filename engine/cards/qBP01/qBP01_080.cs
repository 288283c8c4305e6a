using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Rolls to finish off a wounded back member.</summary>
public sealed class qBP01_080 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MemoriesOfTheSnowyMountain(card)];

    sealed class MemoriesOfTheSnowyMountain(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) % 2 != 1) return;
            var wounded = VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Back, member => member.DamageTaken >= 40, Prompts.OpposingMember);
            if (wounded is null || Effects.OpponentHpChangesPrevented(state, wounded)) return;
            // The printed HP: a bonus may keep her on her feet.
            wounded.DamageTaken = Math.Max(wounded.DamageTaken, wounded.TopDefinition.Hp ?? 0);
        }
    }
}
