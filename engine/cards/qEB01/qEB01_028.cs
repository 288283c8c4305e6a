using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Strengthens a 2nd member, and draws when her art downs an opponent.</summary>
public sealed class qEB01_028 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new WatermelonSplitting(card);

    sealed class WatermelonSplitting(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "you have a 2nd veskamem on your stage";

        public override bool CanPay(GameState state) => Controller.Stage.All().Any(IsSecond);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickFor(Controller, Controller.Stage.All(), IsSecond, "Elige un veskamem 2nd") is not { } chosen) return;
            state.AddArtsBonusUntilEndOfTurn(chosen, 30);
            state.AddThisTurnTrigger(new DownsByArts(Source, chosen));
        }

        static bool IsSecond(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Second;
    }

    sealed class DownsByArts(CardInstance card, VeskamemStack chosen) : OnDowningOpponent(card, chosen)
    {
        protected override bool Applies(GameEvent evt, GameState state) => evt is { IsSpecialDamage: false, SkillOrArtName: not null };

        public override void Resolve(GameState state)
        {
            // Two members can go down together, and it counts once.
            if (state.RemoveThisTurnTrigger(this)) Effects.Draw(Controller, 2);
        }
    }
}
