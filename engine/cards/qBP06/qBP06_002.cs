using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Burns the deck to strengthen KELVIRAN, and takes a life when little of it is left.</summary>
public sealed class qBP06_002 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new IllDoWhatILike(card), new AndLiveHowIWantTo(card)];

    sealed class IllDoWhatILike(CardInstance card) : OshiSkillEffect(card, "I'll Do What I Like", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            Quiet.ArchiveTop(Controller, 2);
            Effects.Strengthen(state, Controller.Stage.Front().Where(IsKelViran), 20);
        }
    }

    sealed class AndLiveHowIWantTo(CardInstance card) : ReactiveOshiSkill(card, "And Live How I Want to!")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, WasCenter: true, Source: { } winner }
            && evt.ActingPlayer == state.Opponent(Controller) && Controller.Deck.Count <= 5
            && IsOnStage(Controller, winner) && IsKelViran(winner);

        protected override void Use(GameState state, GameEvent trigger) => Effects.ReduceLifeByAbility(state, Source, state.Opponent(Controller));
    }

    static bool IsKelViran(VeskamemStack member) => Quiet.HasTag(member, "KELVIRAN");
}
