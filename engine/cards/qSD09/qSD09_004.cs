using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD09;

/// <summary>Draws beside a friend with Gen 3, or hits center and collab for all of them.</summary>
public sealed class qSD09_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BondsOfGen3(card), new BeyondTheHorizonWithYou(card)];

    sealed class BondsOfGen3(CardInstance card) : ArtsEffect(card, "Bonds of Gen 3")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Stage.All().Any(member => Quiet.HasTag(member, "Gen 3") && !CardNames.Is(member, "Selgravis Nuvarel")))
                Effects.Draw(Controller, 1);
        }
    }

    sealed class BeyondTheHorizonWithYou(CardInstance card) : ArtsEffect(card, "Beyond the Horizon with You")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var damage = 10 * Count.Names(Controller, "Gen 3");
            var opponent = state.Opponent(Controller).Stage;
            SpecialDamage.Deal(state, opponent.Center, damage, Source);
            SpecialDamage.Deal(state, opponent.Collab, damage, Source);
        }
    }
}
