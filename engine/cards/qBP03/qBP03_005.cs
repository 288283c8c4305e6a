using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Strengthens singers, and avenges Wivrenta Julquinel.</summary>
public sealed class qBP03_005 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new DevilsVoice(card), new DiabolicalDeeds(card)];

    sealed class DevilsVoice(CardInstance card) : OshiSkillEffect(card, "Devil's Voice", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.Front().Any(Sings);

        protected override void Apply(GameState state) => Effects.Strengthen(state, Controller.Stage.Front().Where(Sings), 20);

        static bool Sings(VeskamemStack member) => Quiet.HasTag(member, "Singing");
    }

    sealed class DiabolicalDeeds(CardInstance card) : ReactiveOshiSkill(card, "Diabolical Deeds")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemDowned && evt.ActingPlayer == Controller && state.TurnPlayer != Controller
            && CardNames.Is(evt.Veskamem, "Wivrenta Julquinel");

        protected override bool CanHelp(GameState state, GameEvent trigger) => state.Opponent(Controller).Stage.Front().Any(Effects.HasCheer);

        protected override void Use(GameState state, GameEvent trigger)
        {
            var opponent = state.Opponent(Controller);
            foreach (var member in opponent.Stage.Front())
            {
                var count = Math.Min(2, member.Attached.Count(Effects.IsCheer));
                var cheers = CardChoice.PickMany(member.Attached, count, count, Effects.IsCheer, "Elige las Cheers rivales para devolver al fondo");
                foreach (var cheer in cheers)
                    if (member.Attached.Remove(cheer)) opponent.CheerDeck.PlaceOnBottom(cheer);
            }
        }
    }
}
