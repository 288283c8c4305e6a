using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>An oshi on her birthday: she strengthens a member of her colour, and finds one in the deck.</summary>
public abstract class BirthdayOshi(CardColor color) : OshiCard
{
    readonly string enhance = $"{color} Enhance";
    readonly string birthdayGift = $"Birthday Gift ~{color}~";

    protected sealed override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new OshiColorEnhance(card, enhance, color), new OshiSearchColorVeskamem(card, birthdayGift, color)];
}
