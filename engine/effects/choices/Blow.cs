using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>The damage in the middle of which a question is asked.</summary>
/// <param name="Target">Who suffers it.</param>
/// <param name="HpLeft">What she has left now.</param>
/// <param name="Damage">What she will lose as things are; none once she has lost it.</param>
public sealed record Blow(CardDefinition Target, int HpLeft, int? Damage);
