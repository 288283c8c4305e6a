using System.Diagnostics.CodeAnalysis;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Quiet
{
    /// <summary>
    /// Puts a card of a pile on a member, without turning it; false when either had gone or she cannot take it.
    /// A cheer triggers nothing, a support only what waits for it to be attached in any way.
    /// </summary>
    public static bool Attach(CardInstance? card, Zone<CardInstance> from, VeskamemStack? to)
    {
        if (card is null || !Takes(to, card) || !from.Remove(card)) return false;
        to.Attached.Add(card);
        if (Effects.IsSupport(card))
            AbilityContext.CurrentState?.QueuedEvents.Add(new() { Type = GameEventType.SupportAttached, ActingPlayer = card.Owner, Veskamem = to, Card = card });
        return true;
    }

    /// <summary>The top card of the cheer deck, the same way.</summary>
    public static void SendTopCheer(Player player, VeskamemStack to)
    {
        if (to.IsOnStage && player.CheerDeck.TakeFromTop() is { } cheer) to.Attached.Add(cheer);
    }

    /// <summary>The same for a member whom the player chooses. Nobody is asked when no cheer is there.</summary>
    public static void SendTopCheer(Player player, Func<VeskamemStack?> chooseMember, int count = 1)
    {
        if (count < 1 || player.CheerDeck.Count == 0 || chooseMember() is not { } member) return;
        for (var i = 0; i < count; i++) SendTopCheer(player, member);
    }

    /// <summary>A cheer of the archive goes to a member whom the player chooses first. Nobody is asked when none that fits lies there.</summary>
    public static void SendArchivedCheer(
        Player player, Func<VeskamemStack?> chooseMember, Func<CardInstance, bool> fits, bool optional = false, int count = 1)
    {
        var archive = player.Archive;
        if (!archive.Cards.Any(fits) || chooseMember() is not { } member) return;
        while (count-- > 0 && Attach(Choose(), archive, member)) { }

        CardInstance? Choose() =>
            optional ? CardChoice.PickOptional(archive.Cards, fits, Prompts.ArchiveCard) : CardChoice.PickOne(archive.Cards, fits, Prompts.ArchiveCard);
    }

    /// <summary>A cheer of the archive may go to a member who fits; nobody is asked when there is none.</summary>
    public static void OfferArchivedCheer(Player player, Func<VeskamemStack, bool> fits)
    {
        if (!player.Stage.All().Any(fits)) return;
        if (CardChoice.PickOptional(player.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard) is { } cheer)
            Attach(cheer, player.Archive, VeskamemChoice.PickOne(player.Stage.All(), fits, Prompts.OwnMember));
    }

    /// <summary>Moves an attached card from one member to another; false when it or one of them had gone, or the other cannot take it.</summary>
    public static bool Reattach(CardInstance? attached, VeskamemStack from, VeskamemStack? to)
    {
        if (attached is null || !from.IsOnStage || !Takes(to, attached) || !from.Attached.Remove(attached)) return false;
        to.Attached.Add(attached);
        return true;
    }

    /// <summary>A cheer of one member goes to another one, whom the player chooses last.</summary>
    public static bool PassCheer(Player player, Func<VeskamemStack, bool> donors)
    {
        if (VeskamemChoice.PickOne(player.Stage.All(), donors, Prompts.OwnMember) is not { } donor) return false;
        return CardChoice.PickOne(donor.Attached, Effects.IsCheer, Prompts.CheerOfMember) is { } cheer
            && Reattach(cheer, donor, VeskamemChoice.PickOne(player.Stage.All(), member => member != donor, Prompts.OwnMember));
    }

    /// <summary>Pays with a card that is attached to the member; false when either had gone.</summary>
    public static bool Archive(CardInstance? attached, VeskamemStack from)
    {
        if (attached is null || !from.IsOnStage || !from.Attached.Remove(attached)) return false;
        attached.Owner.Archive.PlaceOnTop(attached);
        return true;
    }

    /// <summary>A back member becomes the center; who stood there goes to the end of the back.</summary>
    public static void ToCenter(VeskamemStack? member, StageZones stage)
    {
        if (member is null || !stage.Back.Remove(member)) return;
        if (stage.Center is { } before) stage.Back.Add(before);
        stage.Center = member;
    }

    static bool Takes([NotNullWhen(true)] VeskamemStack? member, CardInstance card) =>
        member is { IsOnStage: true } && Effects.CanAttach(member, card.Definition);
}
