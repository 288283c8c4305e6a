using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Doubles the damage that the opposing front bears, and strikes it with 4 cheers.</summary>
public sealed class qBP06_053 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TidalEclipse(card), new StarryFate(card)];

    sealed class TidalEclipse(CardInstance card) : ArtsEffect(card, "Tidal Eclipse")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Count(Effects.IsCheer) >= 4)
                SpecialDamage.Deal(state, VeskamemChoice.PickOne(state.Opponent(Controller).Stage.Front(), null, "Elige Center o Collab rival"), 90, Source);
        }
    }

    sealed class StarryFate(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller);
            if (opponent.Stage.Front().Any(member => member.DamageTaken > 0) && Effects.CenterOrCollab(Controller, opponent) is { } hit)
                SpecialDamage.Deal(state, hit, hit.DamageTaken, Source);
        }
    }
}
