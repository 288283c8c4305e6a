using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>What the bloom and collab effects of the newest members do, card by card.</summary>
sealed partial class MemberEntrances(CardInstance source, VeskamemStack host, GameState state) : CardResolution(source, state)
{
    public void Resolve()
    {
        ResolveQBP07();
        ResolveQBP08();
        ResolveQBP09();
    }

    bool HostIsCenter => host == You.Stage.Center;

    /// <summary>She may have been downed before her effect resolves; then nothing can go to her or come from her.</summary>
    bool HostIsOnStage => IsOnStage(host);

    bool SharesName(CardDefinition? card) => CardNames.ShareName(card, Source.Definition);

    bool SharesName(CardInstance card) => SharesName(card.Definition);

    bool SharesName(VeskamemStack member) => SharesName(member.TopDefinition);

    bool YourOshiSharesName => SharesName(You.Oshi?.Definition);

    void SearchFirst(string name) => Search(card => IsFirst(card) && CardNames.Is(card, name));

    /// <summary>A Debut of that name joins the stage. The deck is not shuffled yet.</summary>
    void PlaceDebut(string name)
    {
        if (!You.Stage.HasRoomFor(1)) return;
        PlaceFrom(You.Deck, CardChoice.PickOne(You.Deck.Cards, card => IsDebut(card) && CardNames.Is(card, name), "Elige un Debut para el Stage"));
    }

    /// <summary>Offers to archive any one cheer of your stage.</summary>
    bool MayArchiveStageCheer()
    {
        var cheers = YourMembers.SelectMany(member => member.Attached).Where(IsCheer).ToList();
        return CardChoice.PickOptional(cheers, null, "Archiva un Cheer") is { } cheer
            && YourMembers.First(member => member.Attached.Contains(cheer)) is { } holder
            && Quiet.Archive(cheer, holder);
    }

    /// <summary>Both players see the top cards; you take one of them, and the others go under the deck as they lie.</summary>
    void RevealTop(int count, Func<CardInstance, bool> fits, string prompt, bool faceUp = false) =>
        RevealTop(count, looked => [CardChoice.PickOne(looked, fits, prompt)], faceUp);

    void RevealTop(int count, Func<IReadOnlyList<CardInstance>, IEnumerable<CardInstance?>> pick, bool faceUp = false)
    {
        var looked = Top(You.Deck, count);
        CardChoice.Announce(looked, looked);
        foreach (var card in pick(looked).OfType<CardInstance>().ToList())
        {
            looked.Remove(card);
            Move(card, You.Deck, You.Hand, faceUp || card.FaceUp);
        }
        foreach (var card in looked)
        {
            You.Deck.Remove(card);
            card.FaceUp = false;
            You.Deck.PlaceOnBottom(card);
        }
    }

    /// <summary>The opponent sends a back member to the free collab position.</summary>
    void OpponentFillsCollab()
    {
        var stage = Opponent.Stage;
        if (stage.Collab is not null || VeskamemChoice.PickFor(Opponent, stage.Back, null, "Mueve un miembro a Collab") is not { } member) return;
        stage.Back.Remove(member);
        stage.Collab = member;
    }
}
