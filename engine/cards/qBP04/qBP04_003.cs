using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Hits the opposing collab, and replaces a downed Pantrelo Ozmorna.</summary>
public sealed class qBP04_003 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ReachTheTop(card), new CutePositiveGenius(card)];

    sealed class ReachTheTop(CardInstance card) : OshiSkillEffect(card, "Reach the Top!", perGame: false)
    {
        public override string Condition => "your center veskamem has #DuVARSK";

        public override bool CanPay(GameState state) =>
            base.CanPay(state) && Controller.Stage.Center is { } center && Quiet.HasTag(center, "DuVARSK");

        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.Collab is not null;

        protected override void Apply(GameState state) => SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Collab, 50, Source);
    }

    sealed class CutePositiveGenius(CardInstance card) : ReactiveOshiSkill(card, "Cute! Positive! Genius!")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemDowned && evt.ActingPlayer == Controller && state.TurnPlayer != Controller
            && CardNames.Is(evt.Veskamem, "Pantrelo Ozmorna");

        protected override void Use(GameState state, GameEvent trigger)
        {
            string[] names = ["Pantrelo Ozmorna", "Razizeri Zove"];
            foreach (var name in names)
            {
                var question = $"Puedes anadir {name} a la mano";
                if (Quiet.MayTake(Controller.Deck, card => CardNames.Is(card, name), question) is { } found) Controller.Hand.PlaceOnTop(found);
            }
            Quiet.Shuffle(Controller.Deck, state);
        }
    }
}
