using System.Text.Json.Serialization;

namespace VeskaTCG.Data;

/// <summary>Reads card texts with code made beforehand: finding out their form at run time would hold up the start.</summary>
[JsonSerializable(typeof(CardTextFile))]
sealed partial class CardTextJson : JsonSerializerContext;
