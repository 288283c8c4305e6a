using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Finds a blue or purple member among 3 cards.</summary>
public sealed class qBP02_045 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FirstProductionConcert(card)];

    sealed class FirstProductionConcert(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.LookTopAndTake(Controller, 3, IsBlueOrPurple);

        static bool IsBlueOrPurple(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, Color: CardColor.Blue or CardColor.Purple };
    }
}
