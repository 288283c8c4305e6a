using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Lives on the Gardemir attached to her.</summary>
public sealed class qBP06_054 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TakingAction(card, host), new GardemirBonus(card, host)];

    sealed class TakingAction(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var fans = GardemirOf(Host);
            if (fans == 0) return;
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
            Effects.Draw(Controller, fans >= 3 ? 2 : 1);
        }
    }

    sealed class GardemirBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "A wholesome birthday and the future beyond")
    {
        protected override int Amount => 10 * GardemirOf(Host);
    }

    static int GardemirOf(VeskamemStack member) => member.Attached.Count(card => CardNames.Is(card, "Gardemir"));
}
