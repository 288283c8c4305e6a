using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Blooms again beside her oshi, and sends a cheer to the back.</summary>
public sealed class qSD10_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ThreeHundredHorsepower(card, host), new PowerfulDriver(card)];

    sealed class ThreeHundredHorsepower(CardInstance card, VeskamemStack host) : ActivatedAbility(card, host)
    {
        public override string Condition => "Your Oshi is Dulmorat Ostrevin, opponent's stage has a 1st veskamem, and this veskamem bloomed this turn.";

        public override bool CanPay(GameState state) =>
            CardNames.Is(Controller.Oshi, "Dulmorat Ostrevin") && Host.BloomedThisTurn
            && state.Opponent(Controller).Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.First)
            && Controller.Hand.Cards.Any(Fits);

        public override void PayCost(GameState state)
        {
            var card = CardChoice.PickOne(Controller.Hand.Cards, Fits, Prompts.HandCard);
            if (card is not null && Controller.Hand.Remove(card)) Effects.BloomAndTrigger(state, Controller, Host, card);
        }

        public override void Resolve(GameState state) { }

        bool Fits(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Second } printed
            && BloomRules.CanBloomWith(Controller, Host, printed, again: true)
            && CardNames.ShareName(Host.TopDefinition, printed) && Host.DamageTaken < printed.Hp;
    }

    sealed class PowerfulDriver(CardInstance card) : ArtsEffect(card, "Powerful Driver!")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Count.Members(Controller, member => Quiet.HasTag(member, "KELVIRAN")) < 3 || Controller.Stage.Back.Count == 0 || Controller.CheerDeck.Count == 0) return;
            if (May("send the top card of your cheer deck to your back veskamem"))
                Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.Back, null, Prompts.OwnBackMember));
        }
    }
}
