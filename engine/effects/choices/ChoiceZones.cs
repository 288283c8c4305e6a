using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Names the places where offered cards lie.</summary>
static class ChoiceZones
{
    /// <summary>The zone of all these cards; empty when they come from several.</summary>
    public static string Common(IReadOnlyList<CardInstance> cards)
    {
        if (cards.Count == 0) return "";
        var zone = Of(cards[0]);
        for (var i = 1; i < cards.Count; i++)
            if (Of(cards[i]) != zone) return "";
        return zone;
    }

    public static Dictionary<int, AttachmentChoiceOrigin> Holders(IReadOnlyList<CardInstance> cards)
    {
        var origins = new Dictionary<int, AttachmentChoiceOrigin>();
        foreach (var card in cards)
        {
            var holder = card.Owner?.Stage.HolderOf(card);
            if (holder is not { TopCard.FaceUp: true }) continue;
            origins[card.InstanceId] = new AttachmentChoiceOrigin
            {
                HolderDefinition = holder.TopDefinition,
                HolderCardInstance = holder.TopCard.InstanceId,
                OwnerName = card.Owner!.Name ?? "",
                Position = Position(card.Owner.Stage, holder),
            };
        }
        return origins;
    }

    static string Position(StageZones stage, VeskamemStack stack) =>
        stack == stage.Center ? "Center" : stack == stage.Collab ? "Collab" : $"Back {stage.Back.IndexOf(stack) + 1}";

    static string Of(CardInstance card)
    {
        if (card.Owner is not { } owner) return "";
        if (owner.Hand.Cards.Contains(card)) return "hand";
        if (owner.Deck.Cards.Contains(card)) return "deck";
        if (owner.Archive.Cards.Contains(card)) return "archive";
        if (owner.CheerDeck.Cards.Contains(card)) return "cheer_deck";
        if (owner.Life.Cards.Contains(card)) return "life";
        if (owner.VeskaPower.Cards.Contains(card)) return "veska_power";
        if (owner.Stage.HolderOf(card) is not null) return "attached";
        return owner.Stage.HostOf(card) is not null ? "field" : "";
    }
}
