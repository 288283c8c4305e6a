using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Finds a member with Promise, and strengthens center and collab for everybody behind them.</summary>
public sealed class qBP01_020 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PromiseFromThatDay(card), new EveryoneTogether(card)];

    sealed class PromiseFromThatDay(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.SearchDeck(state, Controller, card => Effects.IsMember(card) && Quiet.HasTag(card, "Promise"), Prompts.DeckCard);
    }

    sealed class EveryoneTogether(CardInstance card) : ArtsEffect(card, "Everyone Together　70+")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var stage = Controller.Stage;
            if (stage.Back.Count == 0) return;
            Effects.Strengthen(state, stage.Front(), 10 * stage.Back.Count);
        }
    }
}
