using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>Strengthens a red member, and finds one in the deck.</summary>
public abstract class RedBirthday : OshiCard
{
    protected sealed override IEnumerable<IAbility> Abilities(CardInstance card) => [new RedEnhance(card), new BirthdayGiftRed(card)];

    sealed class RedEnhance(CardInstance card) : OshiColorEnhance(card, "Red Enhance", CardColor.Red);

    sealed class BirthdayGiftRed(CardInstance card) : OshiSearchColorVeskamem(card, "Birthday Gift ~Red~", CardColor.Red);
}
