using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Heals a member with Myth.</summary>
public sealed class qBP02_063 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AreYouReadyToWah(card)];

    sealed class AreYouReadyToWah(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Effects.HealChosen(state, Controller, 20, Myth.Has);
    }
}
