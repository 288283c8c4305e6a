using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Actions;

/// <summary>Plays a support: used once, or attached to a member.</summary>
public sealed class PlaySupportAction : IGameAction
{
    public Player Actor { get; set; } = null!;
    public CardInstance Card { get; set; } = null!;
    public IActivatedAbility? Ability { get; set; }
    public VeskamemStack? AttachTarget { get; set; }

    /// <summary>Where the card is played from; unset: the hand.</summary>
    public Zone<CardInstance>? FromZone { get; set; }

    public SupportSubtype Subtype => Card.Definition.SupportSubtype;
    public bool IsAttachable => Subtype is SupportSubtype.Tool or SupportSubtype.Mascot or SupportSubtype.Fan;
    public Zone<CardInstance> Source => FromZone ?? Actor.Hand;

    public bool CanExecute(GameState state)
    {
        var card = Card.Definition;
        if (card.CardType != CardType.Support || !Source.Cards.Contains(Card)) return false;
        if (card.IsLimited)
        {
            if (state.IsFirstTurnOfFirstPlayer && !SupportRules.AllowedOnFirstTurn(Actor, card)) return false;
            if (!Actor.CanUseAnotherLimited) return false;
        }
        return IsAttachable
            ? AttachTarget is not null && Actor.Stage.All().Contains(AttachTarget) && SupportRules.CanAttachTo(card, AttachTarget)
            : Ability?.CanPay(state) == true;
    }

    public IReadOnlyList<GameEvent> Execute(GameState state)
    {
        Begin();
        if (IsAttachable) return [];
        Ability?.PayCost(state);
        Ability?.Resolve(state);
        Finish();
        return [];
    }

    /// <summary>The card leaves the hand. It is nowhere until it is attached or has been used up.</summary>
    public void Begin()
    {
        Source.Remove(Card);
        Actor.SupportsUsedThisTurn++;
        Actor.SupportNamesUsedThisTurn.Add(Card.Definition.Name!);
        Actor.SupportsPlayedThisTurn.Add(Card.Definition);
        if (Card.Definition.IsLimited) Actor.LimitedSupportsThisTurn++;
        if (IsAttachable) AttachTarget!.Attached.Add(Card);
    }

    /// <summary>A used support goes to the archive, unless its own effect put it elsewhere.</summary>
    public void Finish()
    {
        if (!IsAttachable && !Actor.AllCards().Contains(Card)) Actor.Archive.PlaceOnTop(Card);
    }
}
