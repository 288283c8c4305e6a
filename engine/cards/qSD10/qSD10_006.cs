using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Hits harder after a bloom, and turns too much damage into cheers.</summary>
public sealed class qSD10_006 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NavigatorOfBeatBonus(card, host), new AcceleBeatBlaze(card)];

    sealed class NavigatorOfBeatBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Navigator of Beat")
    {
        protected override int Amount => 50;
        protected override bool Applies(GameState state) => Controller.Stage.All().Any(member => member.BloomedThisTurn);
    }

    sealed class AcceleBeatBlaze(CardInstance card) : ArtsEffect(card, "Accele-BeatBlaze")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var cheers = (target.DamageTaken - (target.TopDefinition.Hp ?? 0)) / 30;
            if (!targetDowned || target != state.Opponent(Controller).Stage.Center) return;
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.Back, null, Prompts.OwnBackMember), cheers);
        }
    }
}
