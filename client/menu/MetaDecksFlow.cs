using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Menu;

/// <summary>The oshi cards of recent tournaments, and the decks that were played with each.</summary>
public sealed partial class MetaDecksFlow : Component
{
    /// <summary>The group whose decks are shown.</summary>
    MetaDecks.OshiGroup? current;

    // What the scene supplies.
    public ScreenStack? Stack { get; set; }
    public MainMenuController? Menu { get; set; }
    public DeckBuilderFlow? Builder { get; set; }
    public DeckShelfView? OshiShelf { get; set; }
    public DeckShelfView? RecipeShelf { get; set; }
    public Label? RecipeTitle { get; set; }

    CardDefinition? CurrentOshi => CardCatalog.ByNumber(current?.oshi);

    public static MetaDecksFlow AddTo(MenuScene scene, DeckBuilderFlow? builder)
    {
        var oshis = scene.AddScreen(MenuScreenId.MetaDecks, "menu.meta");
        var recipes = scene.AddScreen(MenuScreenId.MetaRecipes, "screen.meta_recipes");
        // The title names the oshi instead.
        var title = recipes.Child("Title")!;
        title.Get<LocText>()!.Destroy();
        var flow = new Node("MetaDecks", scene.Node).Add<MetaDecksFlow>(flow =>
        {
            (flow.Stack, flow.Menu, flow.Builder, flow.RecipeTitle) = (scene.Stack, scene.Menu, builder, title.Get<Label>());
            (flow.OshiShelf, flow.RecipeShelf) = (AddShelf(oshis), AddShelf(recipes));
        });
        new Node("Btn_Sources", oshis).Place(Anchor.TopRight, new(-48, -18), new(340, 56)).AddButton("meta.source", flow.ShowSources, 22);
        return flow;

        static DeckShelfView AddShelf(Node screen) =>
            new Node("Shelf", screen).Stretch(left: 48, bottom: 24, right: 48, top: MenuScene.HeaderHeight + 8).Add<DeckShelfView>();
    }

    public void Open() => Stack?.Push(MenuScreenId.MetaDecks);

    public void Back() => Stack?.Back();

    public void OpenRecipes(MetaDecks.OshiGroup group)
    {
        current = group;
        Stack?.Push(MenuScreenId.MetaRecipes);
    }

    protected override void OnCreated()
    {
        if (Stack is not null) Stack.Entered += Enter;
        MetaDecks.Changed += TakeNews;
    }

    protected override void OnDestroyed()
    {
        if (Stack is not null) Stack.Entered -= Enter;
        MetaDecks.Changed -= TakeNews;
    }

    void Enter(MenuScreenId screen)
    {
        CloseSources();
        Fill(screen);
        if (screen == MenuScreenId.MetaDecks) StartRoutine(MetaDecks.Refresh());
    }

    void TakeNews()
    {
        if (current is { } old) current = MetaDecks.Oshis.FirstOrDefault(group => group.oshi == old.oshi && group.format == old.format);
        if (Stack is not null) Fill(Stack.Current);
        if (sourcesPanel.IsAlive()) ShowSources();
    }

    void Fill(MenuScreenId screen)
    {
        if (screen == MenuScreenId.MetaDecks) OshiShelf?.Show(MetaDecks.Oshis.Select(OshiRow).OfType<DeckShelfView.Entry>(), null, keepPage: true);
        if (screen != MenuScreenId.MetaRecipes) return;
        RecipeTitle?.Text = CurrentOshi is { } oshi ? CardText.Name(oshi) : Loc.T("screen.meta_recipes");
        RecipeShelf?.Show(CurrentOshi is null ? [] : current!.recipes?.OfType<MetaDecks.Recipe>().Select(RecipeRow), null, keepPage: true);
    }

    DeckShelfView.Entry? OshiRow(MetaDecks.OshiGroup group) => CardCatalog.ByNumber(group.oshi) is not { } oshi ? null : new()
    {
        Name = CardText.Name(oshi),
        Oshi = oshi,
        Note = $"{group.format} · {Results(group)}",
        Chosen = () => OpenRecipes(group),
    };

    static string Results(MetaDecks.OshiGroup group) => group.WinPercent < 0
        ? Loc.T("meta.no_match_data", group.decks)
        : Loc.T("meta.match_rate", group.WinPercent, group.matchWins, group.matchLosses, group.matchDraws, group.coveredDecks, group.decks);

    DeckShelfView.Entry RecipeRow(MetaDecks.Recipe recipe) => new()
    {
        Name = string.IsNullOrEmpty(recipe.player) ? recipe.place ?? "" : $"{recipe.place} · {recipe.player}",
        Oshi = CurrentOshi,
        Note = $"{recipe.format} · {recipe.date} · {recipe.@event}",
        Chosen = () => Builder?.OpenForEdit(AsDeck(recipe)),
        Actions = [(Loc.T("meta.add"), () => Add(recipe))],
    };

    internal void Add(MetaDecks.Recipe recipe)
    {
        if (AsDeck(recipe) is not { } deck) return;
        Menu?.Notice(DeckStorage.Save(deck) ? Loc.T("meta.added", deck.Name) : DeckStorage.Refusal(deck.Name));
    }

    /// <summary>The player's own copy. None when it needs cards that this game doesn't know; the player is told which.</summary>
    SavedDeck? AsDeck(MetaDecks.Recipe recipe)
    {
        var name = $"{(CurrentOshi is { } oshi ? CardText.Name(oshi) : "Meta")} · {recipe.place} · {recipe.date}";
        var deck = DeckSiteImport.ToSavedDeck(recipe.AsDeckSite(name), name, out var missing);
        if (deck is null) Say("builder.decksite_missing", string.Join(", ", missing));
        return deck;
    }

    void Say(string key, params object?[] holes) => Menu?.Notice(Loc.T(key, holes));
}
