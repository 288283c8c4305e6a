using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;

namespace VeskaTCG.View;

// When the board is drawn, and which cards it keeps from one time to the next.
public sealed partial class BoardPresenter
{
    readonly Dictionary<Place, RenderEntry> entries = [];
    readonly HashSet<Place> visited = [];
    readonly List<Place> obsolete = [];
    readonly Dictionary<CardInstance, Place> presentingCards = [];
    readonly Dictionary<VeskamemStack, Place> presentingStacks = [];
    readonly List<CardView> spawned = [];
    int renderHolds;
    bool renderRequested;

    /// <summary>Draws the match as it is now.</summary>
    public void RenderAll()
    {
        if (renderHolds > 0)
        {
            renderRequested = true;
            return;
        }
        renderRequested = refreshAfterPresentation = false;
        RestoreDepartures();
        EndStandIns();
        if (State is null || LocalPlayer is null)
        {
            ClearSpawned();
            return;
        }
        NotePresentations();
        var opponent = State.Opponent(LocalPlayer);
        RenderSide(LocalPlayer, PlayerSide.Player);
        RenderSide(opponent, PlayerSide.Opponent);
        RemoveUnused();
        RelayoutLife(PlayerSide.Player, LocalPlayer);
        RelayoutLife(PlayerSide.Opponent, opponent);
        RefreshPlayableHand();
    }

    /// <summary>Until it is disposed, the board stands still; then it is drawn once, if anybody asked for it.</summary>
    public IDisposable DeferRendering() => new RenderHold(this);

    /// <summary>Has a card laid out and bound again by the next render.</summary>
    public void InvalidatePose(CardView view)
    {
        foreach (var entry in entries.Values)
            if (entry.View == view) entry.NeedsPose = true;
    }

    void NotePresentations()
    {
        visited.Clear();
        presentingCards.Clear();
        presentingStacks.Clear();
        foreach (var (place, entry) in entries)
        {
            if (!entry.View.IsAlive() || !entry.View.IsPresentationBusy) continue;
            if (entry.Card is { } card) presentingCards[card] = place;
            if (entry.Stack is { } stack) presentingStacks[stack] = place;
        }
    }

    /// <summary>A card that an animation carries elsewhere is not drawn a second time.</summary>
    bool CanPresent(Place place, CardInstance? card, VeskamemStack? stack = null) =>
        (card is null || !presentingCards.TryGetValue(card, out var carried) || carried == place)
        && (stack is null || !presentingStacks.TryGetValue(stack, out carried) || carried == place);

    RenderEntry Spawn(Node parent, Place place)
    {
        visited.Add(place);
        if (entries.TryGetValue(place, out var known) && known.View.IsAlive())
        {
            if (known.View.Node.Parent != parent && !known.View.IsPresentationBusy)
            {
                known.View.Node.SetParent(parent);
                known.NeedsPose = true;
            }
            return known;
        }
        var view = CardPrefab(parent);
        view.PresentationKey = $"card:{place.Identity}";
        TakeOver(view);
        return entries[place] = new(view);
    }

    RenderEntry? SpawnFilling(Place place) =>
        BoardView?.GetSlot(place.Side, place.Zone, place.Identity) is { } slot ? Spawn(slot.Node, place) : null;

    void TakeOver(CardView view)
    {
        view.PresentationEnded += OnPresentationEnded;
        view.SetInspectionEnabled(true);
        spawned.Add(view);
        view.Get<Interaction.HandCardDragger>()?.Init(this);
        view.Get<Interaction.CardPointerHandler>()?.Init(this);
    }

    void RemoveUnused()
    {
        obsolete.Clear();
        foreach (var place in entries.Keys)
            if (!visited.Contains(place)) obsolete.Add(place);
        foreach (var place in obsolete)
        {
            var entry = entries[place];
            if (entry.View.IsAlive() && entry.View.IsPresentationBusy)
            {
                entry.Deferred = true;
                continue;
            }
            entries.Remove(place);
            Discard(entry.View);
        }
    }

    void ClearSpawned()
    {
        handArrivals.Clear();
        if (BoardView is null) return;
        foreach (var view in spawned.ToArray()) Discard(view);
        entries.Clear();
        visited.Clear();
    }

    /// <remarks>The node leaves its slot at once: whoever counts the slot's cards in this frame must not find it.</remarks>
    void Discard(CardView view)
    {
        spawned.Remove(view);
        if (!view.IsAlive()) return;
        view.PresentationEnded -= OnPresentationEnded;
        view.Node.Active = false;
        view.Node.SetParent(null);
        view.Node.Destroy();
    }

    /// <summary>One place that a card can be drawn at: known by the card in a hand or among the life cards, else by the slot's index.</summary>
    readonly record struct Place(PlayerSide Side, ZoneId Zone, int Identity);

    sealed class RenderHold : IDisposable
    {
        BoardPresenter? presenter;

        public RenderHold(BoardPresenter presenter)
        {
            this.presenter = presenter;
            presenter.renderHolds++;
        }

        public void Dispose()
        {
            var held = presenter;
            presenter = null;
            if (held is null || --held.renderHolds > 0 || !held.renderRequested || !held.IsAlive()) return;
            held.RenderAll();
        }
    }
}
