using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Draws when Fingers are around, and hits harder after Infinite Stamina.</summary>
public sealed class qBP06_069 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new LookAtWelquaraOnlyOkay(card), new HardBeating(card)];

    sealed class LookAtWelquaraOnlyOkay(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Effects.AttachedNamed(Controller, "Fingers") > 0) Effects.Draw(Controller, 1);
        }
    }

    sealed class HardBeating(CardInstance card) : AfterInfiniteStamina(card, "Hard Beating　30+", 50);
}
