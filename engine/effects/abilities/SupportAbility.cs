using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>What a support does when it is played from the hand.</summary>
public abstract class SupportAbility(CardInstance source) : ActivatedAbility(source);
