using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD19;

/// <summary>Restores a damaged member.</summary>
public sealed class qSD19_010 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new GoodMoodCurryCard(card);

    sealed class GoodMoodCurryCard(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(member => member.DamageTaken > 0);

        public override void Resolve(GameState state) => Effects.RestoreHpToChosen(state, Controller, 30);
    }
}
