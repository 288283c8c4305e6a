using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD11;

/// <summary>Arms a bare member with KELVIRAN, and answers archived cheers.</summary>
public sealed class qSD11_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new LyingInWait(card), new JustSayMyName(card)];

    sealed class LyingInWait(CardInstance card) : OshiSkillEffect(card, "Lying in Wait", perGame: false)
    {
        public override bool CanPay(GameState state) => base.CanPay(state) && Controller.Stage.All().Any(IsBare);

        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer);

        protected override void Apply(GameState state)
        {
            var cheers = Controller.Archive.Cards.Where(Effects.IsCheer).Take(2).ToList();
            if (cheers.Count == 0 || VeskamemChoice.PickOne(Controller.Stage.All(), IsBare, Prompts.OwnMember) is not { } member) return;
            foreach (var cheer in cheers) Quiet.Attach(cheer, Controller.Archive, member);
        }

        static bool IsBare(VeskamemStack member) => member.Attached.Count == 0 && Quiet.HasTag(member, "KELVIRAN");
    }

    sealed class JustSayMyName(CardInstance card) : ReactiveOshiSkill(card, "Just Say My Name!")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.CheerArchived && IsOnStage(Controller, evt.Source) && Quiet.HasTag(evt.Source!, "KELVIRAN");

        protected override bool CanHelp(GameState state, GameEvent trigger) => state.Opponent(Controller).Stage.Front().Any();

        protected override void Use(GameState state, GameEvent trigger)
        {
            var opponent = state.Opponent(Controller).Stage;
            var target = VeskamemChoice.PickOne([opponent.Center, opponent.Collab], null, "Elige Center o Collab rival");
            SpecialDamage.Deal(state, target, 30 * (trigger.Amount ?? 0), Source);
        }
    }
}
