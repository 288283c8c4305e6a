using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>Strengthens a yellow member, and finds one in the deck.</summary>
public abstract class YellowBirthday : OshiCard
{
    protected sealed override IEnumerable<IAbility> Abilities(CardInstance card) => [new YellowEnhance(card), new BirthdayGiftYellow(card)];

    sealed class YellowEnhance(CardInstance card) : OshiColorEnhance(card, "Yellow Enhance", CardColor.Yellow);

    sealed class BirthdayGiftYellow(CardInstance card) : OshiSearchColorVeskamem(card, "Birthday Gift ~Yellow~", CardColor.Yellow);
}
