using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Strengthens a purple center, and changes hand cards.</summary>
public sealed class qSD04_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new PurpleMicrophone(card), new CardChange(card)];

    sealed class PurpleMicrophone(CardInstance card) : OshiCenterEnhanceOnce(card, "Purple Microphone", CardColor.Purple);

    sealed class CardChange(CardInstance card) : OshiSkillEffect(card, "Card Change", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            Effects.Draw(Controller, 2);
            Quiet.Discard(Controller);
        }
    }
}
