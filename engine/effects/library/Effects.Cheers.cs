using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Effects
{
    /// <summary>Sends a cheer to a member. The caller has already taken it from where it was.</summary>
    public static void AttachCheer(GameState state, Player player, CardInstance cheer, VeskamemStack to)
    {
        cheer.ForgetCheerChanges();
        cheer.FaceUp = true;
        to.Attached.Add(cheer);
        state.QueuedEvents.Add(new() { Type = GameEventType.CheerAttached, ActingPlayer = player, Veskamem = to, Card = cheer });
    }

    /// <summary>A cheer from the archive for a member with the tag; without a tag for any member.</summary>
    public static void CheerFromArchive(GameState state, Player player, string? tag, bool optional)
    {
        if (!player.Stage.All().Any(Fits)) return;
        var cheer = optional
            ? CardChoice.PickOptional(player.Archive.Cards, IsCheer, "Puedes mandar 1 cheer del archive")
            : CardChoice.PickOne(player.Archive.Cards, IsCheer, "Elige 1 cheer del archive");
        if (cheer is null || VeskamemChoice.PickFor(player, player.Stage.All(), Fits, "Elige a quien mandarlo") is not { } member) return;
        if (player.Archive.Remove(cheer)) AttachCheer(state, player, cheer, member);

        bool Fits(VeskamemStack stack) => tag is null || HasTag(stack, tag);
    }

    /// <summary>The top card of the cheer deck goes to an own member.</summary>
    public static void SendTopCheer(GameState state, Player player, Func<VeskamemStack, bool>? fits = null) =>
        SendTopCheerTo(state, player, () => ChooseOwn(player, fits, Prompts.CheerRecipient));

    public static void SendTopCheerTo(GameState state, Player player, VeskamemStack member)
    {
        if (player.CheerDeck.TakeFromTop() is { } cheer) AttachCheer(state, player, cheer, member);
    }

    /// <summary>The same for a member whom the player chooses. Nobody is asked when no cheer is there.</summary>
    public static void SendTopCheerTo(GameState state, Player player, Func<VeskamemStack?> chooseMember)
    {
        if (player.CheerDeck.Count > 0 && chooseMember() is { } member) SendTopCheerTo(state, player, member);
    }

    /// <param name="helps">As for <see cref="CardChoice.PaysAnyway"/>.</param>
    public static CardInstance? ArchiveCheerFromStage(Player player, bool optional, bool helps = true)
    {
        var donors = player.Stage.All().Where(stack => stack.Attached.Exists(IsCheer)).ToList();
        if (donors.Count == 0) return null;
        var source = AbilityContext.CurrentSource;
        if (optional && !(CardChoice.Confirm(source, "¿Archivar una Cheer de tu Stage?") && CardChoice.PaysAnyway(source, helps))) return null;
        if (PickMember(CardChoice.ChooserNow ?? player, donors, "Elige de qué veskamem archivar la Cheer") is not { } donor) return null;
        var cheer = CardChoice.PickOne(donor.Attached, IsCheer, "Elige la Cheer de ese veskamem para archivar");
        if (cheer is null || !donor.Attached.Remove(cheer)) return null;
        player.Archive.PlaceOnTop(cheer);
        return cheer;
    }

    /// <summary>Shows a cheer of the cheer deck. It stays there: the caller moves it.</summary>
    public static CardInstance? RevealCheerFromDeck(Player player, Func<CardInstance, bool>? filter = null)
    {
        CardInstance? cheer;
        using (ChoiceMetadata.Scope("cheer_deck", "attached"))
            cheer = CardChoice.PickOne(player.CheerDeck.Cards, card => IsCheer(card) && filter?.Invoke(card) != false, "Revela una Cheer del Cheer Deck");
        if (cheer is null) return null;
        cheer.FaceUp = true;
        CardChoice.Reveal([cheer]);
        return cheer;
    }

    /// <summary>Archives a blue cheer of the member; one mascot of "Elmiren Taldomir" may go in its place.</summary>
    public static bool PayBlueCheerOrVelBiro(Player controller, VeskamemStack host, CardInstance source, string question)
    {
        var hasBlue = host.Attached.Exists(IsBlueCheer);
        var mascot = CardNames.Is(host.TopDefinition, "Elmiren Taldomir") ? host.Attached.Find(card => card.Definition.CardNumber == "qSD03-013") : null;
        if ((!hasBlue && mascot is null) || !CardChoice.Confirm(source, question)) return false;
        var payWithCheer = mascot is null
            || (hasBlue && !CardChoice.Confirm(mascot, "Puedes: archive this mascot instead of archiving a blue cheer. ¿Usarlo?"));
        var paid = payWithCheer ? CardChoice.PickOne(host.Attached, IsBlueCheer, "Elige la Cheer de ese veskamem para archivar") : mascot;
        if (paid is null || !host.Attached.Remove(paid)) return false;
        controller.Archive.PlaceOnTop(paid);
        return true;
    }

    /// <summary>A cheer of the cheer deck may go to a member, who is chosen after it was seen; the cheer deck is shuffled in any case.</summary>
    public static void SendCheerFromDeck(GameState state, Player player, Func<CardInstance, bool>? filter, Func<VeskamemStack?> chooseMember)
    {
        if (RevealCheerFromDeck(player, filter) is { } cheer && chooseMember() is { } member && player.CheerDeck.Remove(cheer))
            AttachCheer(state, player, cheer, member);
        Shuffle(player.CheerDeck.Cards, state.Rng);
    }

    /// <summary>
    /// The same for one of these members, who is chosen before the cheers are seen. Nobody is asked when there is none for any of them;
    /// without a member the cheer deck stays as it lies.
    /// </summary>
    public static void SendCheerFromDeck(
        GameState state, Player player, Func<CardInstance, VeskamemStack, bool> fits, IEnumerable<VeskamemStack> members, string prompt = Prompts.OwnMember)
    {
        var pool = members.ToList();
        var helps = player.CheerDeck.Cards.Exists(cheer => pool.Exists(member => fits(cheer, member)));
        if ((helps ? VeskamemChoice.PickFor(player, pool, null, prompt) : pool.FirstOrDefault()) is { } member)
            SendCheerFromDeck(state, player, cheer => fits(cheer, member), () => member);
    }

    public static bool HasCheer(VeskamemStack member) => member.Attached.Exists(IsCheer);

    /// <summary>A person is asked even for a single member, and may decline.</summary>
    static VeskamemStack? PickMember(Player? chooser, IEnumerable<VeskamemStack> pool, string reason) =>
        VeskamemChoice.PickFor(chooser, pool, null, reason, forceChoice: VeskamemChoice.IsInteractive);
}
