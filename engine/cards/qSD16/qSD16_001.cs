using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD16;

/// <summary>Draws beside 62J, and has Roscavel Zormenda hit much harder with a fan.</summary>
public sealed class qSD16_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new _62JHereHere(card), new _62JLetSGo(card)];

    sealed class _62JHereHere(CardInstance card) : OshiSkillEffect(card, "Over Here, 62J", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Effects.AttachedNamed(Controller, "62J") > 0;

        protected override void Apply(GameState state)
        {
            if (CanHelp(state)) Effects.Draw(Controller, 1);
        }
    }

    sealed class _62JLetSGo(CardInstance card) : OshiSkillEffect(card, "Let's Go, 62J!", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(HasFan);

        protected override void Apply(GameState state)
        {
            var builder = VeskamemChoice.PickOne(Controller.Stage.All(), HasFan, "Elige una Roscavel Zormenda con fan");
            if (builder is not null) state.AddArtsBonusUntilEndOfTurn(builder, 50);
        }

        static bool HasFan(VeskamemStack member) =>
            CardNames.Is(member, "Roscavel Zormenda") && member.Attached.Exists(Effects.IsFan);
    }
}
