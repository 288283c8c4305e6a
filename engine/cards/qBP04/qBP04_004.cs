using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Runs a member over, and keeps the fans of the downed.</summary>
public sealed class qBP04_004 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new VroomBariBariBariBari(card), new ILoveYou(card)];

    sealed class VroomBariBariBariBari(CardInstance card) : OshiSkillEffect(card, "Vroom, Bari Bari Bari Bari", perGame: true)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.All().Any(IsCabrinth);

        protected override void Apply(GameState state)
        {
            if (VeskamemChoice.PickOne(state.Opponent(Controller).Stage.All(), null, Prompts.OpposingMember) is not { } target) return;
            SpecialDamage.Deal(state, target, 100, Source);
            if (target.IsDowned) Effects.Draw(Controller, 2);
        }

        static bool IsCabrinth(VeskamemStack member) => CardNames.Is(member, "Embrasil Cabrinth");
    }

    sealed class ILoveYou(CardInstance card) : ReactiveOshiSkill(card, "I Love You")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, Veskamem: { } downed } && evt.ActingPlayer == Controller && state.TurnPlayer != Controller
            && downed.Attached.Exists(Effects.IsFan);

        protected override void Use(GameState state, GameEvent trigger)
        {
            var fans = trigger.Veskamem!.Attached.Where(card => Effects.IsFan(card) && Controller.Archive.Cards.Contains(card)).ToList();
            Quiet.Move(CardChoice.PickFrom(fans, "Elige el fan que vuelve a la mano"), Controller.Archive, Controller.Hand);
        }
    }
}
