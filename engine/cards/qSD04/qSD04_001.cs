using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Strengthens a purple center, and changes hand cards.</summary>
public sealed class qSD04_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new PurpleMicrophone(card), new CardChange(card)];

    sealed class PurpleMicrophone(CardInstance card) : OshiSkillEffect(card, "Purple Microphone", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            if (Controller.Stage.Center is { TopDefinition.Color: CardColor.Purple } center) state.AddArtsBonusUntilEndOfTurn(center, 20);
        }
    }

    sealed class CardChange(CardInstance card) : OshiSkillEffect(card, "Card Change", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            Effects.Draw(Controller, 2);
            Quiet.Move(CardChoice.PickOne(Controller.Hand.Cards, null, Prompts.HandCard), Controller.Hand, Controller.Archive);
        }
    }
}
