using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Where an attached card that is offered sits.</summary>
public sealed class AttachmentChoiceOrigin
{
    public CardDefinition? HolderDefinition { get; set; }
    public int HolderCardInstance { get; set; }
    public string OwnerName { get; set; } = "";

    /// <summary>"Center", "Collab" or "Back 1" and so on.</summary>
    public string Position { get; set; } = "";
}
