using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Archive a hand card to deal special damage to the opposing center or collab.</summary>
static class ThrownPresent
{
    public static void Throw(GameState state, CardInstance source, int damage)
    {
        var player = source.Owner;
        if (!CardChoice.Confirm(source, "Puedes: archive 1 card from your hand. ¿Usarlo?")) return;
        if (!Quiet.Move(CardChoice.PickOne(player.Hand.Cards, null, Prompts.HandCard), player.Hand, player.Archive)) return;
        SpecialDamage.Deal(state, Effects.CenterOrCollab(player, state.Opponent(player)), damage, source);
    }
}
