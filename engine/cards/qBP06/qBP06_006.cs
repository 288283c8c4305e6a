using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Sends cheers off the bottom of the cheer deck, and echoes special damage.</summary>
public sealed class qBP06_006 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ChorusOfTheTwinMoons(card), new BrightAsTheFullMoon(card)];

    sealed class ChorusOfTheTwinMoons(CardInstance card) : OshiSkillEffect(card, "Chorus of the Twin Moons", perGame: true)
    {
        public override string Condition => "total cheers on both stages is 6 or more";

        public override bool CanPay(GameState state) =>
            base.CanPay(state) && Count.Cheers(Controller) + Count.Cheers(state.Opponent(Controller)) >= 6;

        protected override bool CanHelp(GameState state) => Controller.CheerDeck.Count > 0 && Controller.Stage.All().Any(IsIdGen1);

        protected override void Apply(GameState state)
        {
            if (!Controller.Stage.All().Any(IsIdGen1)) return;
            var cheers = Controller.CheerDeck;
            var count = CardChoice.PickCount(Source, 1, Math.Min(3, cheers.Count), "¿Cuantos cheers revelas?");
            foreach (var cheer in cheers.Cards.Take(count).ToList())
                Quiet.Attach(cheer, cheers, Effects.ChooseOwn(Controller, IsIdGen1, "Elige a quien mandarlo"));
            Quiet.Shuffle(cheers, state);
        }

        static bool IsIdGen1(VeskamemStack member) => Quiet.HasTag(member, "ID Gen 1");
    }

    sealed class BrightAsTheFullMoon(CardInstance card) : ReactiveOshiSkill(card, "Bright as the Full Moon")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, IsSpecialDamage: true } && evt.ActingPlayer == Controller
            && IsOnStage(state.Opponent(Controller), evt.Veskamem);

        protected override bool CanHelp(GameState state, GameEvent trigger) => state.Opponent(Controller).Stage.Front().Any();

        protected override void Use(GameState state, GameEvent trigger)
        {
            foreach (var member in state.Opponent(Controller).Stage.Front()) SpecialDamage.Deal(state, member, 20, Source);
        }
    }
}
