using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD08;

/// <summary>As the center she strengthens a Debut collab, and follows up on a downed center.</summary>
public sealed class qSD08_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Center == host) yield return new AngelWindBonus(card, host);
        yield return new SoThatICanCatchUpToYou(card);
    }

    sealed class AngelWindBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 40;

        protected override bool Applies(GameState state) =>
            Controller.Stage is { Collab.TopDefinition.BloomLevel: BloomLevel.Debut } stage && stage.Center == Host && Quiet.HasTag(stage.Collab, "Gen 4");

        protected override bool Reaches(VeskamemStack member) => member == Controller.Stage.Collab;
    }

    sealed class SoThatICanCatchUpToYou(CardInstance card) : ArtsEffect(card, "So that I Can Catch Up to You")
    {
        const string Used = "arts:So that I Can Catch Up to You";

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opponent = state.Opponent(Controller).Stage;
            if (!targetDowned || target != opponent.Center || UsedThisTurn(state, Used)) return;
            UseThisTurn(state, Used);
            var next = VeskamemChoice.PickOne(opponent.Back, member => member.TopDefinition.BloomLevel == BloomLevel.Second, Prompts.OpposingMember);
            SpecialDamage.Deal(state, next, 40, Source);
        }
    }
}
