namespace VeskaTcg.Engine.Core;

/// <summary>One physical card in a match.</summary>
public sealed class CardInstance
{
    static int nextInstanceId = 1;

    public int InstanceId { get; } = nextInstanceId++;
    public CardDefinition Definition { get; set; } = null!;
    public Player Owner { get; set; } = null!;
    public bool FaceUp { get; set; } = true;

    /// <summary>Counts as a cheer while attached although it is none.</summary>
    public bool CountsAsCheer { get; set; }

    /// <summary>The color that it pays as, instead of the printed one.</summary>
    public CardColor? RegardedCheerColor { get; set; }

    public HashSet<CardColor> AdditionalCheerColors { get; } = [];

    /// <summary>Both devices of an online match call this before they build it, so that they number the cards alike.</summary>
    public static void ResetInstanceIdCounter() => nextInstanceId = 1;

    /// <summary>What a member made of this cheer ends when the card leaves the member.</summary>
    internal void ForgetCheerChanges()
    {
        AdditionalCheerColors.Clear();
        CountsAsCheer = false;
        RegardedCheerColor = null;
    }

    public override string ToString() => $"{InstanceId}:{Definition?.CardNumber}";
}
