using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>Strengthens a green member, and finds one in the deck.</summary>
public abstract class GreenBirthday : OshiCard
{
    protected sealed override IEnumerable<IAbility> Abilities(CardInstance card) => [new GreenEnhance(card), new BirthdayGiftGreen(card)];

    sealed class GreenEnhance(CardInstance card) : OshiColorEnhance(card, "Green Enhance", CardColor.Green);

    sealed class BirthdayGiftGreen(CardInstance card) : OshiSearchColorVeskamem(card, "Birthday Gift ~Green~", CardColor.Green);
}
