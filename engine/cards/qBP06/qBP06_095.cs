using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>For a stage of ID Gen 1: finds 2 more, and with no cheers left makes a victory cost a life more.</summary>
public sealed class qBP06_095 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new IdentifyKorvandel(card);

    sealed class IdentifyKorvandel(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "all veskamem on your stage are veskamem with #ID Gen 1";

        public override bool CanPay(GameState state) => Controller.Stage.All().All(member => IsIdGen1(member.TopCard));

        public override void Resolve(GameState state)
        {
            var found = CardChoice.PickMany(
                Controller.Deck.Cards, 0, 2, card => Effects.IsMember(card) && IsIdGen1(card), "Elige hasta 2 veskamem de tu mazo");
            foreach (var card in found) Quiet.Move(card, Controller.Deck, Controller.Hand);
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
            if (Controller.CheerDeck.Count == 0) state.AddThisTurnTrigger(new DownedCenter(Source));
        }
    }

    sealed class DownedCenter(CardInstance card) : CardAbility(card), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, WasCenter: true, Source.TopCard: { } winner }
            && evt.ActingPlayer == state.Opponent(Controller) && winner.Owner == Controller && IsIdGen1(winner);

        public void Resolve(GameState state)
        {
            if (state.RemoveThisTurnTrigger(this)) Effects.ReduceLifeByAbility(state, Source, state.Opponent(Controller));
        }
    }

    static bool IsIdGen1(CardInstance card) => Effects.HasTag(card, "ID Gen 1");
}
