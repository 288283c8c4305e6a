using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Strengthens singers, and avenges Wivrenta Julquinel.</summary>
public sealed class qBP03_005 : OshiCard
{
    const string JulquinelWasDowned = "qBP03-005:julquinel_downed_flag";

    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new DevilsVoice(card), new JulquinelDownedTracker(card), new DiabolicalDeeds(card)];

    sealed class DevilsVoice(CardInstance card) : OshiSkillEffect(card, "Devil's Voice", perGame: false)
    {
        protected override void Apply(GameState state)
        {
            foreach (var member in Controller.Stage.Front())
                if (Quiet.HasTag(member, "Singing")) state.AddArtsBonusUntilEndOfTurn(member, 20);
        }
    }

    sealed class JulquinelDownedTracker(CardInstance card) : OwnMemberDowned(card)
    {
        protected override bool Remembers(VeskamemStack downed) => CardNames.Is(downed, "Wivrenta Julquinel");

        // The deeds belong to the opponent's turn, in which nobody can open the oshi's menu: they are offered here.
        public override void Resolve(GameState state)
        {
            UseThisGame(state, JulquinelWasDowned);
            var deeds = new DiabolicalDeeds(Source);
            if (deeds.CanPay(state) && OshiSkillUse.TryUse(Source, deeds.SkillName)) deeds.Resolve(state);
        }
    }

    sealed class DiabolicalDeeds(CardInstance card) : OshiSkillEffect(card, "Diabolical Deeds", perGame: true)
    {
        public override string Condition => "During your opponent's turn, usable when your Wivrenta Julquinel is downed.";

        public override bool CanPay(GameState state) =>
            base.CanPay(state) && state.TurnPlayer != Controller && UsedThisGame(state, JulquinelWasDowned);

        protected override void Apply(GameState state)
        {
            var opponent = state.Opponent(Controller);
            foreach (var member in opponent.Stage.Front())
            {
                var count = Math.Min(2, member.Attached.Count(Effects.IsCheer));
                foreach (var cheer in CardChoice.PickMany(member.Attached, count, count, Effects.IsCheer, "Elige las Cheers rivales para devolver al fondo"))
                    if (member.Attached.Remove(cheer)) opponent.CheerDeck.PlaceOnBottom(cheer);
            }
        }
    }
}
