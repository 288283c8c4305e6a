using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Game;

namespace VeskaTCG.View;

/// <summary>Draws the match as the local player may see it.</summary>
/// <remarks>It never changes the match, and rebinds a card only when what it shows has changed, so that animations can own cards meanwhile.</remarks>
public sealed partial class BoardPresenter : Component
{
    readonly SpUseTracker spUses = new();
    SpSkillBannerView? spBanner;

    /// <summary>A card of the board was clicked.</summary>
    public event Action<CardView, CardSlot?>? CardClicked;

    // What the scene supplies.
    public BoardView? BoardView { get; set; }
    public Node? DragLayer { get; set; }
    public Func<Node, CardView> CardPrefab { get; set; } = BoardCard.Create;

    public GameState? State { get; private set; }

    /// <summary>What the local player may see.</summary>
    public InformationView? Information { get; private set; }

    public Player? LocalPlayer { get; private set; }

    // What the match controller and the setup decide.
    public bool HandDragEnabled { get; set; }
    public bool HideLocalHand { get; set; }
    public Func<bool>? PlayableHandEnabled { get; set; }
    public Func<CardInstance, bool>? IsHandCardPlayable { get; set; }
    public Func<VeskamemStack, bool>? IsStageActionAvailable { get; set; }
    public Func<bool>? IsOshiSkillAvailable { get; set; }
    public Func<CardView, bool>? DragFilter { get; set; }
    public Func<CardSlot, bool>? FieldDragFilter { get; set; }
    public Func<CardView, CardSlot?, bool>? HandDropHandler { get; set; }

    /// <summary>Takes over a match for one seat. Nothing is drawn until <see cref="RenderAll"/>.</summary>
    public void Bind(GameState state, Player localPlayer)
    {
        var changed = state != State || localPlayer != LocalPlayer;
        if (changed)
        {
            BattleCardInspector.CloseCurrent();
            spUses.Clear();
            DestroyBanner();
            ClearSpawned();
        }
        if (changed || Information is null)
            Information = new(state, localPlayer == state.Player1 ? ViewPerspective.Seat0 : ViewPerspective.Seat1);
        (State, LocalPlayer) = (state, localPlayer);
    }

    public CardView? GetCardViewAt(PlayerSide side, ZoneId zone, int index) =>
        BoardView?.GetSlot(side, zone, index)?.Node.GetInChildren<CardView>(includeInactive: true);

    protected override void OnDestroyed() => DestroyBanner();

    /// <summary>Announces an SP skill that has just been used, before the board shows what it does.</summary>
    public void NoteSpSkills()
    {
        if (State is not { } match) return;
        NoteSpSkill(match.Player1);
        NoteSpSkill(match.Player2);
    }

    void NoteSpSkill(Player player)
    {
        if (!spUses.Observe(player, player.Oshi?.Definition.Skills.Any(OshiSkills.IsSp) == true, player.SpOshiSkillUsedThisGame)) return;
        if (!spBanner.IsAlive()) spBanner = SpSkillBannerView.Create(BoardView?.Node.GetInParents<Canvas>());
        spBanner?.Announce(player.Oshi!.Definition);
    }

    void DestroyBanner()
    {
        if (spBanner.IsAlive()) spBanner.Node.Destroy();
        spBanner = null;
    }
}
