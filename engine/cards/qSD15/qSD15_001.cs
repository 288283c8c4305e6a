using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD15;

/// <summary>Finds mushroom events, and sends Ulbresca Odvarsa a cheer.</summary>
public sealed class qSD15_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ChottoMatsutake(card), new ExpandYourWorld(card)];

    sealed class ChottoMatsutake(CardInstance card) : OshiSkillEffect(card, "Wait a Matsutake Minute! ♪", perGame: false)
    {
        protected override void Apply(GameState state) => Effects.SearchDeckToHand(state, Controller, card => Mushroom.IsEvent(card.Definition));
    }

    sealed class ExpandYourWorld(CardInstance card) : OshiSkillEffect(card, "Lets Broaden Your Horizons", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            Effects.SendTopCheer(state, Controller, member => CardNames.Is(member, "Ulbresca Odvarsa"));
            var mushroom = CardChoice.PickOne(Controller.Archive.Cards, card => Mushroom.IsEvent(card.Definition), "Elige 1 carta #Mushroom del archive");
            Quiet.Move(mushroom, Controller.Archive, Controller.Hand);
        }
    }
}
