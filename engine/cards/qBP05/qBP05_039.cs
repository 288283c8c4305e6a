using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hits the whole opposing front after a struggle meal, and a bloomed collab much harder.</summary>
public sealed class qBP05_039 : MemberCard
{
    const string Eaten = "used-struggle-meal";

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new StruggleMealTracker(card), new ItsNeverTooLateInLife(card), new ChangingCourseIsAlwaysAnOption(card)];

    sealed class StruggleMealTracker(CardInstance card) : TurnTracker(card, Eaten)
    {
        protected override bool Counts(GameEvent evt) => evt.Type == GameEventType.CardPlayed && CardNames.Is(evt.Card, "Razizeri Zove");
    }

    sealed class ItsNeverTooLateInLife(CardInstance card) : ArtsEffect(card, "It's Never Too Late in Life")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!UsedThisTurn(state, Eaten)) return;
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 20, Source);
            SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 20, Source);
        }
    }

    sealed class ChangingCourseIsAlwaysAnOption(CardInstance card) : ArtsBonusIf(card, "Changing Course Is Always an Option　70+", 70)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) =>
            target is not null && target == state.Opponent(Controller).Stage.Collab && target.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second;
    }
}
