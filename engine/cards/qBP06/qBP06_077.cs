using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Hits harder for every LIMITED support that she sees, and calls a cheer when she is not ahead.</summary>
public sealed class qBP06_077 : MemberCard
{
    const string LimitedSupportPlayed = "qBP06-077:limited_support_played";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new LimitedSupportPlayWatcher(card), new NeverGiveUpZaldomirSpirits(card), new ReStart(card)];

    sealed class LimitedSupportPlayWatcher(CardInstance card) : CardAbility(card), IRemembers
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.CardPlayed, Card.Definition: { CardType: CardType.Support, IsLimited: true } } && evt.ActingPlayer == Controller;

        public void Resolve(GameState state) => UseThisTurn(state, LimitedSupportPlayed);
    }

    sealed class NeverGiveUpZaldomirSpirits(CardInstance card) : ArtsEffect(card, "Never Give Up!! Zaldomir Spirits　140+")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) =>
            30 * state.GetUsageCount(Source, PerTurnKey(LimitedSupportPlayed, state));
    }

    sealed class ReStart(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => Controller.Life.Count <= state.Opponent(Controller).Life.Count;

        public override void Resolve(GameState state)
        {
            if (Controller.CheerDeck.Count > 0 && May("send the top card of your cheer deck to your 〈Zaldomir Velkadine〉"))
                Quiet.SendTopCheer(
                    Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, "Zaldomir Velkadine"), Prompts.OwnMember));
        }
    }
}
