using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Look at the top 4 cards for a Debut and a 1st member.</summary>
public sealed class qBP03_085 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new SuperPcAbility(card);

    sealed class SuperPcAbility(CardInstance card) : SupportAbility(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.LookTopAndTake(Controller, 4, card => Is(card, BloomLevel.Debut), card => Is(card, BloomLevel.First));

        static bool Is(CardInstance card, BloomLevel level) => Effects.IsMember(card) && card.Definition.BloomLevel == level;
    }
}
