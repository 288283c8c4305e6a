using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds members with tarviK among 4 cards.</summary>
public sealed class qBP02_080 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Tarvik(card);

    sealed class Tarvik(CardInstance card) : SupportLookTopRevealVeskamem(card, handLimit: true, tag: "tarviK");
}
