using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds members with GAMERS among 4 cards.</summary>
public sealed class qBP02_082 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MarvuGamers(card);

    sealed class MarvuGamers(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "GAMERS");
}
