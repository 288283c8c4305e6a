using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Knows what the next cards bring, and mothers everybody.</summary>
public sealed class qBP07_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new GuidedByTheShrineCards(card), new MamaForEveryone(card)];

    static void TakeFaceUp(Player player, CardInstance card)
    {
        card.FaceUp = true;
        player.Hand.PlaceOnTop(card);
    }

    sealed class GuidedByTheShrineCards(CardInstance card) : OshiSkillEffect(card, "Guided by the Shrine Cards", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 2);
            if (CardChoice.PickOne(looked, null, "Elige una carta de las dos superiores") is not { } chosen) return;
            TakeFaceUp(Controller, chosen);
            foreach (var other in looked.Where(card => card != chosen)) Controller.Deck.PlaceOnTop(other);
        }
    }

    sealed class MamaForEveryone(CardInstance card) : OshiSkillEffect(card, "みんなのママ", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 6);
            var count = Math.Min(3, looked.Count);
            var chosen = CardChoice.PickManyLooked(looked, count, count, null, "Elige hasta tres cartas");
            foreach (var card in chosen) TakeFaceUp(Controller, card);
            foreach (var card in looked.Except(chosen)) Controller.Deck.PlaceOnTop(card);
            foreach (var member in Controller.Stage.All()) Effects.Heal(state, Controller, member, 50);
        }
    }
}
