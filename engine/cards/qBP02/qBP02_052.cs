using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Draws a card, and hits harder with a cheer of another color.</summary>
public sealed class qBP02_052 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TrueToThePath(card), new NonPurpleCheerBonus(card, host)];

    sealed class TrueToThePath(CardInstance card) : BloomDraw(card, 1);

    sealed class NonPurpleCheerBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "In the Name of Justice, I Shall")
    {
        protected override int Amount => 20;

        protected override bool Applies(GameState state) =>
            Host.Attached.Exists(card => Effects.IsCheer(card) && card.Definition.Color != CardColor.Purple);
    }
}
