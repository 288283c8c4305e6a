using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>What the cards of Advent do alike.</summary>
static class Advent
{
    public static bool Has(VeskamemStack member) => Quiet.HasTag(member, "Advent");

    /// <summary>Somebody is on the stage, and all of them belong to Advent.</summary>
    public static bool FillsStage(Player player) => player.Stage.Count > 0 && player.Stage.All().All(Has);

    public static bool HasBackDebut(Player player) => player.Stage.Back.Exists(IsDebut);

    /// <summary>Sends a back Debut under the deck with every card that lies in her, and what she held to the archive.</summary>
    public static void ReturnBackDebut(Player player)
    {
        if (VeskamemChoice.PickOne(player.Stage.Back, IsDebut, Prompts.OwnBackMember) is not { } member) return;
        player.Stage.Back.Remove(member);
        foreach (var card in member.Attached) player.Archive.PlaceOnTop(card);
        member.Attached.Clear();
        foreach (var card in member.Cards) player.Deck.PlaceOnBottom(card);
    }

    static bool IsDebut(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Debut;
}
