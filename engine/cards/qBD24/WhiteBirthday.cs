using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>Strengthens a white member, and finds one in the deck.</summary>
public abstract class WhiteBirthday : OshiCard
{
    protected sealed override IEnumerable<IAbility> Abilities(CardInstance card) => [new WhiteEnhance(card), new BirthdayGiftWhite(card)];

    sealed class WhiteEnhance(CardInstance card) : OshiColorEnhance(card, "White Enhance", CardColor.White);

    sealed class BirthdayGiftWhite(CardInstance card) : OshiSearchColorVeskamem(card, "Birthday Gift ~White~", CardColor.White);
}
