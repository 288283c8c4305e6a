using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds Walvinox, and hits harder with two colors of cheers.</summary>
public sealed class qBP02_022 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WhatAreYouWaitingFor(card), new SpicyNightBonus(card, host)];

    sealed class WhatAreYouWaitingFor(CardInstance card) : BloomSearchDeck(card, ["Walvinox"]);

    sealed class SpicyNightBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Spicy Night")
    {
        protected override int Amount => 20;

        protected override bool Applies(GameState state) => CheerColors.On(Controller) >= 2;
    }
}
