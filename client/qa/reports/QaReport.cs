using System.Text.Json.Serialization;

namespace VeskaTCG.Qa;

/// <summary>One report on its way to the online service: a verdict, or a fault that somebody has noticed.</summary>
public sealed class QaReport
{
    public const string Effect = "effect";
    public const string Bug = "bug";

    // Where it stands.
    public const string Pending = "pending";
    public const string WaitingAuth = "waiting_auth";
    public const string Attention = "attention";
    public const string Received = "received";
    public const string Archived = "archived";

    [JsonPropertyName("kind")] public string? Kind { get; set; } = "";
    [JsonPropertyName("key")] public string? Key { get; set; } = "";
    [JsonPropertyName("card")] public string? Card { get; set; } = "";
    [JsonPropertyName("effect")] public string? EffectTitle { get; set; } = "";
    [JsonPropertyName("verdict")] public string? Verdict { get; set; } = "";
    [JsonPropertyName("note")] public string? Note { get; set; } = "";
    [JsonPropertyName("board")] public string? Board { get; set; } = "";
    [JsonPropertyName("version")] public string? Version { get; set; } = "";
    [JsonPropertyName("reporter")] public string? Reporter { get; set; } = "";
    [JsonPropertyName("when")] public string? When { get; set; } = "";
    [JsonPropertyName("id")] public string? Id { get; set; } = "";
    [JsonPropertyName("createdAt")] public string? CreatedAt { get; set; } = "";
    [JsonPropertyName("state")] public string? State { get; set; } = "";
    [JsonPropertyName("receivedAt")] public string? ReceivedAt { get; set; } = "";
    [JsonPropertyName("lastError")] public string? LastError { get; set; } = "";

    /// <summary>Reports are sent in this order.</summary>
    [JsonPropertyName("sequence")] public long Sequence { get; set; }

    /// <summary>Not to be sent before then, in seconds since 1970.</summary>
    [JsonPropertyName("nextAttempt")] public long NextAttempt { get; set; }
    [JsonPropertyName("attempts")] public int Attempts { get; set; }

    /// <summary>Who was signed in when it was made; 0 for nobody.</summary>
    [JsonPropertyName("ownerAccountId")] public int OwnerAccountId { get; set; }

    /// <summary>Nothing more is to be done with it.</summary>
    [JsonIgnore] public bool IsDone => State is Received or Archived;

    internal QaReport Copy() => (QaReport)MemberwiseClone();
}
