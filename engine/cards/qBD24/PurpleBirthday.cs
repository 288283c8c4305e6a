using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>Strengthens a purple member, and finds one in the deck.</summary>
public abstract class PurpleBirthday : OshiCard
{
    protected sealed override IEnumerable<IAbility> Abilities(CardInstance card) => [new PurpleEnhance(card), new BirthdayGiftPurple(card)];

    sealed class PurpleEnhance(CardInstance card) : OshiColorEnhance(card, "Purple Enhance", CardColor.Purple);

    sealed class BirthdayGiftPurple(CardInstance card) : OshiSearchColorVeskamem(card, "Birthday Gift ~Purple~", CardColor.Purple);
}
