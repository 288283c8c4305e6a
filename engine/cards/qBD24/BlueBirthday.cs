using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>Strengthens a blue member, and finds one in the deck.</summary>
public abstract class BlueBirthday : OshiCard
{
    protected sealed override IEnumerable<IAbility> Abilities(CardInstance card) => [new BlueEnhance(card), new BirthdayGiftBlue(card)];

    sealed class BlueEnhance(CardInstance card) : OshiColorEnhance(card, "Blue Enhance", CardColor.Blue);

    sealed class BirthdayGiftBlue(CardInstance card) : OshiSearchColorVeskamem(card, "Birthday Gift ~Blue~", CardColor.Blue);
}
