using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>What the cards of the summer trip do alike.</summary>
static class Summer
{
    public const string Tag = "Summer";

    public static bool Has(VeskamemStack member) => Effects.HasTag(member, Tag);

    public static bool IsMember(CardInstance card) => Effects.IsMember(card) && Effects.HasTag(card, Tag);

    /// <summary>Special damage to an opposing back member who is no Debut.</summary>
    public static void HitBloomedBack(GameState state, CardInstance source, int amount) =>
        Effects.SpecialDamageToChosen(state, source, state.Opponent(source.Owner).Stage.Back.Where(HasBloomed), amount, 1, lifeSafe: false);

    public static bool HasBloomed(VeskamemStack member) => member.TopDefinition.BloomLevel != BloomLevel.Debut;
}
