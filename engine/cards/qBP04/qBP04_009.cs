using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Looks for young members with tarviK and for YEDRIMAR LABO among 3 cards.</summary>
public sealed class qBP04_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OhYouPoorSouls(card)];

    sealed class OhYouPoorSouls(CardInstance card) : ArtsEffect(card, "Oh, You Poor Souls Lost within an Eternal Cycle")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            Quiet.LookTopAndTake(Controller, 3, card => card.Definition switch
            {
                { CardType: CardType.Veskamem, BloomLevel: BloomLevel.Debut } debut => Effects.HasTag(debut, "tarviK"),
                { CardType: CardType.Support } support => Effects.HasTag(support, "YEDRIMAR LABO"),
                _ => false,
            });
    }
}
