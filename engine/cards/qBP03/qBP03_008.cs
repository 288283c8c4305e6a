using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Draws for a downed member of ID Gen 1, and strengthens every Udvarsa Cerpolin.</summary>
public sealed class qBP03_008 : OshiCard
{
    const string GenmateWasDowned = "qBP03-008:id_gen1_downed_flag";

    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new IdGen1DownedTracker(card), new MarvuIdFamily(card), new GanbariCerpolin(card)];

    sealed class IdGen1DownedTracker(CardInstance card) : OwnMemberDowned(card)
    {
        protected override bool Remembers(VeskamemStack downed) => Quiet.HasTag(downed, "ID Gen 1");

        public override void Resolve(GameState state) => UseThisGame(state, GenmateWasDowned);
    }

    sealed class MarvuIdFamily(CardInstance card) : OshiSkillEffect(card, "marvu ID Family", perGame: false)
    {
        public override string Condition => "Usable when your veskamem with #ID Gen 1 is downed.";

        public override bool CanPay(GameState state) => base.CanPay(state) && UsedThisGame(state, GenmateWasDowned);

        protected override void Apply(GameState state) => Effects.Draw(Controller, 1);
    }

    sealed class GanbariCerpolin(CardInstance card) : OshiSkillEffect(card, "Ganbari Cerpolin~!", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(IsCerpolin);

        protected override void Apply(GameState state) =>
            Effects.Strengthen(state, Controller.Stage.All().Where(IsCerpolin), 50);

        static bool IsCerpolin(VeskamemStack member) => CardNames.Is(member, "Udvarsa Cerpolin");
    }
}
