using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>What a support does when it is played from the hand.</summary>
public abstract class SupportAbility(CardInstance source) : ActivatedAbility(source)
{
    protected const string SmallHandOnly = "6 or less cards in hand excluding this card";

    protected bool HandIsSmall => Controller.Hand.Cards.Count(card => card != Source) <= 6;

    /// <summary>Its player has used a support of this name in this turn, be it another copy.</summary>
    protected bool NameUsedThisTurn => Controller.SupportNamesUsedThisTurn.Contains(Source.Definition.Name!);
}
