using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Strengthens a red center, and brings a red member back from the archive.</summary>
public sealed class qSD02_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new RedMicrophone(card), new NowOnceMore(card)];

    sealed class RedMicrophone(CardInstance card) : OshiSkillEffect(card, "Red Microphone", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            if (Controller.Stage.Center is { TopDefinition.Color: CardColor.Red } center) state.AddArtsBonusUntilEndOfTurn(center, 20);
        }
    }

    sealed class NowOnceMore(CardInstance card) : OshiSkillEffect(card, "Now! Once More!", perGame: true)
    {
        protected override void Apply(GameState state) =>
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, IsRedMember, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);

        static bool IsRedMember(CardInstance card) => Effects.IsMember(card) && card.Definition.Color == CardColor.Red;
    }
}
