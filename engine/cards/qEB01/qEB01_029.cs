using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Hits in front when center and collab are summery.</summary>
public sealed class qEB01_029 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new SplashShooting(card);

    sealed class SplashShooting(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "your center and collab veskamem have #Summer; once per turn";

        public override bool CanPay(GameState state) =>
            Controller.Stage is { Center: { } center, Collab: { } collab } && Summer.Has(center) && Summer.Has(collab) && !NameUsedThisTurn;

        public override void Resolve(GameState state) => Effects.HitCenterOrCollab(state, Source, 30);
    }
}
