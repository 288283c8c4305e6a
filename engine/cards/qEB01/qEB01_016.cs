using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Hits harder once three cards are stacked under her.</summary>
public sealed class qEB01_016 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new YoureHookedOnMeForLifeRight(card, host)];

    sealed class YoureHookedOnMeForLifeRight(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "You're Hooked on Me for Life, Right?", 50)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => Effects.Stacked(host) >= 3;
    }
}
