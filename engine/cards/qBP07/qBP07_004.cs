using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Sends a double home for the star, and gains cards by it.</summary>
public sealed class qBP07_004 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new StrongestIdolWorldwide(card), new BrusmeldRightNow(card)];

    sealed class StrongestIdolWorldwide(CardInstance card) : OshiSkillEffect(card, "Strongest Idol Worldwide!", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.Back.Exists(IsDouble);

        protected override void Apply(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.Back, IsDouble, "Elige un Debut de Olbrisca en el Back") is { } leaving)
                Effects.ReturnToDeck(state, Controller, leaving, [.. Enumerable.Reverse(leaving.Cards)]);
            if (VeskamemChoice.PickOne(Controller.Stage.All(), SharesName, "Elige un miembro Olbrisca") is { } star) state.AddArtsBonusUntilEndOfTurn(star, 50);
        }

        bool IsDouble(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Debut && SharesName(member);

        bool SharesName(VeskamemStack member) => CardNames.ShareName(member.TopDefinition, Source.Definition);
    }

    sealed class BrusmeldRightNow(CardInstance card) : CardAbility(card), IAutomaticAbility
    {
        const string Used = "oshi_stage_skill:Brusmeld Right Now";

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.CardsPlacedOnDeckBottom, FromStage: true } && evt.ActingPlayer == Controller && state.TurnPlayer == Controller
            && CardNames.ShareName(evt.Veskamem?.TopDefinition, Source.Definition) && !UsedThisTurn(state, Used);

        public void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Used)) Effects.Draw(Controller, 2);
        }
    }
}
