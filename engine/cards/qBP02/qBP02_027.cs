using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Archives the top card of the deck, and hits harder by what it is.</summary>
public sealed class qBP02_027 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TarotsGuidanceEffect(card)];

    sealed class TarotsGuidanceEffect(CardInstance card) : ArtsEffect(card, "Tarot's Guidance　60+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (Controller.Deck.Count == 0 || !May("archive the top card of your deck") || Controller.Deck.TakeFromTop() is not { } tarot) return damageSoFar;
            EffectOperations.Place(tarot, Controller.Deck, Controller.Archive);
            return damageSoFar + tarot.Definition.CardType switch
            {
                CardType.Veskamem => 20,
                CardType.Support => 50,
                _ => 0,
            };
        }
    }
}
