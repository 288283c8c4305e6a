using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>A support of the newest sets while it is played: whether it may be, what it costs, and what it does.</summary>
sealed partial class SupportPlay(CardInstance source, GameState state) : CardResolution(source, state)
{
    public bool IsAllowed() => Number switch
    {
        "qBP07-091" => Count.Cheers(You) > 0,
        "qBP07-095" => BothCentersAreSecond,
        "qBP07-096" => You.Stage.Back.Exists(member => Is(member, "Maldorin Olbrisca")),
        "qBP07-097" => AllHave("Promise"),
        "qBP07-098" => YourOshiIs("Wistrova Sinthorva"),
        "qBP08-093" => You.Life.Count <= 3 && You.Stage.Count > 0 && YourMembers.All(member => Is(member, "Rurdessa Hulvadra")),
        "qBP08-094" => You.Stage.Collab is not null,
        "qBP08-095" => AllHave("EN") && You.Life.Count <= 3,
        "qBP08-096" => YourOshiIs("Pantrelo Ozmorna"),
        "qBP08-098" => AllHave("Myth"),
        "qBP08-100" => You.Hand.Cards.Count(card => card != Source) <= 6,
        "qBP08-101" => AllHave("DuVARSK"),
        "qBP09-090" => You.VeskaPower.Count > 0,
        "qBP09-091" => (YourOshiIs("DOLu") || YourOshiIs("Zervolde Drumvase")) && AMemberWasDowned,
        "qBP09-092" => YourOshiIs("Tabrunek Tivrenta"),
        "qBP09-094" => YourOshiIs("Carnolth Varvonel") && AMemberWasDowned,
        "qBP09-095" => YourOshiIs("Embrasil Cabrinth"),
        "qBP09-099" => YourOshiIs("Carnolth Varvonel") && Count.Cheers(You) < Count.Cheers(Opponent),
        "qBP09-101" => YourOshiIs("Wivrenta Julquinel"),
        "qBP09-102" => YourOshiIs("Rebrasko Mandrevo"),
        "qBP09-103" => YourOshiIs("Zembrisa Yambrosa"),
        "qBP09-105" => YourOshiIs("Carnolth Varvonel") || YourOshiIs("Zembrisa Yambrosa") || YourOshiIs("Embrasil Cabrinth"),
        _ => true,
    };

    /// <inheritdoc cref="NewSetOshiSkills.CanHelp"/>
    public bool CanHelp() => Number switch
    {
        "qBP07-091" => You.Archive.Cards.Exists(card => IsFan(card) && HasHolder(You, card)),
        "qBP08-091" or "qBP09-091" => You.Stage.HasRoomFor(1),
        "qBP08-097" => YourMembers.Any(member => member.DamageTaken > 0) || (You.Archive.Cards.Exists(IsCheer) && HasFood),
        "qBP08-099" => YourMembers.Any(member => HasTag(member, "Bird") && (Effects.HasCheer(member) || You.Archive.Cards.Exists(IsCheer))),
        "qBP09-093" => You.Stage.Count > 1 && Count.Cheers(You) > 0,
        "qBP09-096" => YourMembers.Any(IsRider) || (You.Archive.Cards.Exists(IsCheer) && You.Stage.Back.Exists(member => Is(member, "Rebrasko Mandrevo"))),
        "qBP09-099" => You.Archive.Cards.Exists(IsCheer),
        "qBP09-100" => YourMembers.Any(member => Is(member, "Zembrisa Yambrosa")),
        "qBP09-103" => You.Archive.Cards.Exists(card => (IsMember(card) && Is(card, "Zembrisa Yambrosa")) || Is(card, "Gyudon")),
        _ => true,
    };

    /// <summary>Without its cost a card does nothing.</summary>
    public bool PaysCost() => Number switch
    {
        "qBP07-091" => ArchivesStageCheer(_ => true),
        "qBP09-090" => Move(CardChoice.PickOne(You.VeskaPower.Cards, null, "Archiva un Veska Power"), You.VeskaPower, You.Archive, faceUp: true),
        _ => true,
    };

    public void Resolve()
    {
        ResolveQBP07();
        ResolveQBP08();
        ResolveQBP09();
    }

    bool BothCentersAreSecond => You.Stage.Center is { } yours && IsSecond(yours) && Opponent.Stage.Center is { } theirs && IsSecond(theirs);

    bool AllHave(string tag) => You.Stage.Count > 0 && YourMembers.All(member => HasTag(member, tag));

    bool HasLessLife => You.Life.Count < Opponent.Life.Count;

    bool ArchivesStageCheer(Func<VeskamemStack, bool> holds)
    {
        var holders = YourMembers.Where(holds).ToList();
        return CardChoice.PickOne(holders.SelectMany(member => member.Attached).Where(IsCheer).ToList(), null, "Archiva un Cheer del Stage") is { } cheer
            && Quiet.Archive(cheer, holders.First(member => member.Attached.Contains(cheer)));
    }

    void Recover(Func<CardInstance, bool> fits) => Retrieve(fits, "Elige del Archive");

    /// <summary>Up to two members with the tag come from the deck to the hand.</summary>
    void SearchTwo(string tag)
    {
        var found = CardChoice.PickMany(You.Deck.Cards, 0, 2, card => IsMember(card) && HasTag(card, tag), "Revela hasta dos miembros");
        CardChoice.Announce(found, found);
        foreach (var card in found) Move(card, You.Deck, You.Hand, faceUp: true);
        ShuffleDeck();
    }

    void ReturnToDeckAndDraw(Func<CardInstance, bool> fits)
    {
        foreach (var card in CardChoice.PickMany(You.Archive.Cards, 1, 3, fits, "Devuelve de una a tres cartas al mazo"))
            Move(card, You.Archive, You.Deck, faceUp: false);
        ShuffleDeck();
        Draw(2);
    }

    void RevealToHand(int count, Func<CardInstance, bool> fits, bool any) =>
        RevealAndBottom(count, fits, any, "Elige las cartas que revelarás", "Ordena las restantes desde el fondo");
}
