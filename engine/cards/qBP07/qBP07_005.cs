using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Turns time around: the last cards come first, and a turn comes twice.</summary>
public sealed class qBP07_005 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new OnTheRingOfOblivion(card), new TimePrison(card)];

    sealed class OnTheRingOfOblivion(CardInstance card) : OshiSkillEffect(card, "On the Ring of Oblivion", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            for (var i = 0; i < 2 && Controller.Deck.TakeFromBottom() is { } last; i++) Controller.Hand.PlaceOnTop(last);
            Quiet.Move(CardChoice.PickOne(Controller.Hand.Cards, null, "Elige una carta para el archive"), Controller.Hand, Controller.Archive);
        }
    }

    sealed class TimePrison(CardInstance card) : OshiSkillEffect(card, "時間の典獄", perGame: true)
    {
        public override string Condition => "Center 2nd Byskelan Nurdessa";

        public override bool CanPay(GameState state) =>
            base.CanPay(state) && Controller.Stage.Center is { TopDefinition.BloomLevel: BloomLevel.Second } center
            && CardNames.ShareName(center.TopDefinition, Source.Definition);

        protected override void Apply(GameState state) => state.ExtraTurnPlayerIndex = Controller == state.Player1 ? 0 : 1;
    }
}
