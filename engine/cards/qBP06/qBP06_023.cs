using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Finds a Buzz card of hers in the first turn of who went second.</summary>
public sealed class qBP06_023 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HopStepJump(card)];

    sealed class HopStepJump(CardInstance card) : CollabEffect(card), INamedAbility
    {
        public string SkillName => "Hop, Step, Jump!";

        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            ShownSearch.MayTake(Controller, Fits, "Elige una Zervolde Drumvase Buzz de tu mazo");
            Quiet.Shuffle(Controller.Deck, state);
        }

        static bool Fits(CardInstance card) => card.Definition is { CardType: CardType.Veskamem, IsBuzz: true } && CardNames.Is(card, "Zervolde Drumvase");
    }
}
