using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Burns through the staff all week, and hires anew on Friday.</summary>
public sealed class qBP08_005 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new HoisaHoisa(card), new ItsAlreadyFridayUlgravis(card)];

    sealed class HoisaHoisa(CardInstance card) : OshiSkillEffect(card, "Hoisa Hoisa", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Hand.Count > 1;

        /// <summary>Ulgravis herself hits harder with an empty hand, or fills it again.</summary>
        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.Front().Any(IsNoDebut) || Controller.Stage.Front().Any(IsUlgravis);

        protected override void Apply(GameState state)
        {
            var spent = CardChoice.PickMany(Controller.Hand.Cards, 2, 2, null, "Elige 2 cartas de tu mano para archivar");
            if (spent.Count != 2) return;
            foreach (var card in spent) EffectOperations.Move(card, Controller.Hand, Controller.Archive, faceUp: true);
            var opposing = state.Opponent(Controller).Stage;
            if (IsNoDebut(opposing.Center)) SpecialDamage.Deal(state, opposing.Center, 50, Source);
            if (IsNoDebut(opposing.Collab)) SpecialDamage.Deal(state, opposing.Collab, 50, Source);
        }

        static bool IsUlgravis(VeskamemStack member) => CardNames.Is(member, "Purdessa Ulgravis");

        static bool IsNoDebut(VeskamemStack? member) => member?.TopDefinition.BloomLevel != BloomLevel.Debut;
    }

    sealed class ItsAlreadyFridayUlgravis(CardInstance card) : CardAbility(card), IAutomaticAbility
    {
        const int FullHand = 4;

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.End } && evt.ActingPlayer == Controller
            && CardNames.Is(Controller.Stage.Center, "Purdessa Ulgravis") && Controller.Stage.Collab is not null;

        public void Resolve(GameState state) => Effects.Draw(Controller, FullHand - Controller.Hand.Count);
    }
}
