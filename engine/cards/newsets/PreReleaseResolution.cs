using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>The steps that only the cards revealed before their release share.</summary>
abstract class PreReleaseResolution(CardInstance source, GameState state) : CardResolution(source, state)
{
    /// <summary>A member with a printed gift.</summary>
    protected static bool IsGifted(CardInstance card) => IsMember(card) && card.Definition.Skills.Any(skill => skill.Kind == "gift");

    protected static bool IsOrvantis(CardInstance card) => IsMember(card) && HasTag(card, "ORVANTIS");

    protected static bool IsOrvantis(VeskamemStack member) => HasTag(member, "ORVANTIS");

    protected static bool HasDinosaur(VeskamemStack member) => member.Attached.Exists(card => IsTool(card) && HasTag(card, "Dinosaur"));

    protected void Discard(int count)
    {
        count = Math.Min(count, You.Hand.Count);
        foreach (var card in CardChoice.PickMany(You.Hand.Cards, count, count, null, "Elige cartas de la mano para archivar"))
            Move(card, You.Hand, You.Archive, faceUp: true);
    }

    protected void Recover(Func<CardInstance, bool> fits) => Retrieve(fits, "Elige una carta del Archive para tu mano");

    /// <summary>Offers to archive a cheer of the member; true when that was done.</summary>
    protected bool MayArchiveCheerOf(VeskamemStack member)
    {
        if (!IsOnStage(member) || CardChoice.PickOptional(member.Attached, IsCheer, "Puedes archivar una Cheer de este veskamem") is not { } cheer) return false;
        if (!member.Attached.Remove(cheer)) return false;
        cheer.FaceUp = true;
        You.Archive.PlaceOnTop(cheer);
        return true;
    }

    protected void LookBottom(int count, Func<CardInstance, bool> fits, bool any) => RevealAndBottom(
        count, fits, any, "Elige las cartas que revelarás", "Ordena las restantes: elige primero la que quedará más abajo");

    /// <summary>Attaches cards of the archive to your members.</summary>
    /// <param name="most">How many at most.</param>
    /// <param name="fits">Which cards.</param>
    /// <param name="recipient">Which members.</param>
    /// <param name="optional">None may be attached.</param>
    /// <param name="sameRecipient">One member takes them all.</param>
    /// <param name="exact">All or none.</param>
    protected void AttachFromArchive(
        int most, Func<CardInstance, bool> fits, Func<VeskamemStack, bool> recipient, bool optional = false, bool sameRecipient = false, bool exact = false)
    {
        var cards = You.Archive.Cards.FindAll(card => fits(card) && YourMembers.Any(member => Takes(member, card)));
        most = Math.Min(most, cards.Count);
        var chosen = CardChoice.PickMany(
            cards, optional ? 0 : Math.Min(1, most), most, null, "Elige cartas del Archive para adjuntar", exact ? selection => selection.Count == most : null);
        VeskamemStack? only = null;
        foreach (var card in chosen)
        {
            if ((only ?? Choose(member => Takes(member, card))) is not { } member || !You.Archive.Remove(card)) continue;
            if (sameRecipient) only = member;
            Attach(card, member);
        }

        bool Takes(VeskamemStack member, CardInstance card) => recipient(member) && (IsCheer(card) || CanAttach(member, card.Definition));
    }

    void Attach(CardInstance card, VeskamemStack member)
    {
        if (IsCheer(card))
        {
            AttachCheer(State, You, card, member);
            return;
        }
        card.FaceUp = true;
        member.Attached.Add(card);
        State.QueuedEvents.Add(new() { Type = GameEventType.CardPlayed, ActingPlayer = You, Card = card, Veskamem = member });
    }
}
