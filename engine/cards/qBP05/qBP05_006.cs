using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Strengthens the singers in front, and makes the arts of Borvintel Aldomeer cheaper for good.</summary>
public sealed class qBP05_006 : OshiCard
{
    const string Moon = "Shoot for the Moon";

    protected override IEnumerable<IAbility> Abilities(CardInstance card) =>
        [new Liebestraume(card), new ShootForTheMoon(card), new BorvintelArtsCostReduction(card)];

    sealed class Liebestraume(CardInstance card) : OshiSkillEffect(card, "Liebestraume", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.Front().Any(Sings);

        protected override void Apply(GameState state) => Effects.Strengthen(state, Controller.Stage.Front().Where(Sings), 10);

        static bool Sings(VeskamemStack member) => Quiet.HasTag(member, "Singing");
    }

    sealed class ShootForTheMoon(CardInstance card) : OshiSkillEffect(card, Moon, perGame: true)
    {
        // From here on the cost reduction counts.
        protected override void Apply(GameState state) { }
    }

    sealed class BorvintelArtsCostReduction(CardInstance card) : CardAbility(card), IContinuousAbility
    {
        public bool IsActive(GameState state) => UsedThisGame(state, $"sp_oshi_skill:{Moon}");

        public void Apply(ContinuousEffectContext context)
        {
            if (context.Layer == ContinuousLayer.Numeric && context.Target.TopCard.Owner == Controller && CardNames.Is(context.Target, "Borvintel Aldomeer"))
                context.AddNumeric(EffectiveStats.CostReductionKey, 1);
        }
    }
}
