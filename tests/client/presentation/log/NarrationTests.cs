using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using VeskaTcg.Tests.Client.Game;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

/// <summary>What the game log says of abilities, from the seat of the local player.</summary>
public sealed class NarrationTests
{
    readonly MatchTable table = new();
    readonly List<string> lines = [];
    readonly CardInstance mine;
    readonly CardInstance theirs;
    readonly string name;

    public NarrationTests()
    {
        Loc.Use(Lang.En, remember: false);
        EffectNarrator.Output = lines.Add;
        EffectNarrator.Install(new CardEffectRegistry(), table.Local);
        (mine, theirs) = (table.Local.Stage.Center!.TopCard, table.Rival.Stage.Center!.TopCard);
        name = mine.Definition.Name!;
    }

    [Fact]
    public void An_ability_tells_what_it_changed_and_whose_it_is()
    {
        Resolve(mine, "Canto", () => table.Rival.Stage.Center!.DamageTaken += 30);
        Resolve(theirs, "Robo", () => table.Rival.Hand.PlaceOnTop(table.Rival.Deck.TakeFromTop()!));
        Resolve(mine, "", () => { });
        Resolve(theirs, "Golpe", () =>
        {
            table.Local.Stage.Center!.DamageTaken += 10;
            table.Local.Hand.PlaceOnTop(table.Local.Deck.TakeFromTop()!);
        });
        Assert.Equal(
        [
            $"· {name} — Canto: {Word("their")} {name} {Word("damage")} +30",
            // The card itself stays hidden; how many there are does not.
            $"· {name} — Robo ({Word("their")}): {Word("hand")} +1, {Word("deck")} -1",
            $"· {name}: {Word("nothing")}",
            $"· {name} — Golpe (opponent's): you: {name} (deck → hand); your {name} damage +10",
        ], lines);
    }

    [Fact]
    public void What_a_card_only_remembers_is_not_called_nothing()
    {
        Resolve(mine, "Canto", () => table.Local.Stage.Center!.RepeatArtsPending = true);
        var told = EffectNarrator.Emitted;
        Resolve(mine, "", () => table.State.IncrementUsage(mine, "noted"));
        Assert.Equal([$"· {name} — Canto"], lines);
        // Nobody else needs to speak for it.
        Assert.NotEqual(told, EffectNarrator.Emitted);
    }

    [Fact]
    public void What_happened_before_an_inner_ability_is_told_before_it_and_only_once()
    {
        Resolve(mine, "Fuera", () =>
        {
            table.Local.Stage.Center!.DamageTaken = 10;
            Resolve(mine, "Dentro", () => table.Local.Stage.Center!.DamageTaken = 30);
            table.Local.Stage.Center!.DamageTaken = 25;
        });
        Assert.Equal(
        [
            $"· {name} — Fuera: {name} {Word("damage")} +10",
            $"· {name} — Dentro: {name} {Word("damage")} +20",
            $"· {name} — Fuera: {name} {string.Format(null, Word("recovers"), 5)}",
        ], lines);
    }

    [Fact]
    public void An_ability_that_ended_with_its_match_is_not_told_in_the_next()
    {
        Resolve(mine, "Antes", () =>
        {
            table.Local.Stage.Center!.DamageTaken = 10;
            EffectNarrator.Uninstall();
        });
        EffectNarrator.Install(new CardEffectRegistry(), table.Local);
        Resolve(mine, "Ahora", () => { });
        Assert.Equal([$"· {name} — Ahora: {Word("nothing")}"], lines);
    }

    [Fact]
    public void A_skipped_ability_says_why()
    {
        Resolve(mine, "Canto", () => AbilityContext.Skip("Elige una carta"));
        Assert.Equal([$"· {name} — Canto: {Word("not_used")}: {ChoiceText.Show("Elige una carta")}"], lines);
    }

    [Fact]
    public void Damage_is_traced_and_special_damage_is_not_told_twice()
    {
        Resolve(mine, "Rayo", () =>
        {
            var target = table.Rival.Stage.Center!;
            AbilityContext.TraceDamage(mine, "Rayo", target, 20, "special");
            target.DamageTaken += 20;
            AbilityContext.TraceDamage(mine, "Escudo", target, -10, "replacement");
            AbilityContext.TraceDamage(mine, "Nada", target, 0, "art");
        });
        Assert.Equal(
        [
            $"· {name} — Rayo: {Word("origin_special")} 20 → opponent's {name}",
            $"· {name} — Escudo: {Word("origin_replacement")} -10 → opponent's {name}",
        ], lines);
    }

    [Fact]
    public void Changing_cards_one_for_one_is_noticed_and_a_shuffle_is_not()
    {
        var me = table.Rival;
        for (var i = 0; i < 2; i++) me.Hand.PlaceOnTop(me.Deck.TakeFromTop()!);
        Resolve(theirs, "Cambio", Change);
        Resolve(theirs, "Baraja", () => me.Deck.Cards.Reverse());
        Resolve(theirs, "Apoyo", () =>
        {
            me.Archive.PlaceOnTop(me.Hand.TakeFromTop()!);
            Change();
        });
        Assert.EndsWith(Word("swapped"), lines[0]);
        Assert.EndsWith(Word("nothing"), lines[1]);
        // Besides the card that everybody sees.
        Assert.Contains(Word("swapped"), lines[2]);

        void Change()
        {
            var back = me.Hand.Cards[0];
            me.Hand.Remove(back);
            me.Hand.PlaceOnTop(me.Deck.TakeFromTop()!);
            me.Deck.PlaceOnBottom(back);
        }
    }

    [Fact]
    public void Members_who_trade_places_are_told()
    {
        var (stage, back) = (table.Local.Stage, MatchTable.NewMember(table.Local, "qBP05-060"));
        stage.Back.Add(back);
        Resolve(theirs, "Cambio", () => (stage.Center, stage.Back[0]) = (back, stage.Center!));
        Assert.Equal([$"· {name} — Cambio (opponent's): your Borvintel Aldomeer (back → center); your {name} (center → back)"], lines);
    }

    [Fact]
    public void What_another_card_gives_a_member_is_told_once()
    {
        EffectNarrator.Install(new EffectRuntime().Registry, table.Local);
        var mascot = MatchTable.Card("qBP06-102", table.Local);
        table.Local.Deck.PlaceOnTop(mascot);
        Resolve(mine, "Busca", () => table.Local.Stage.Center!.Attached.Add(table.Local.Deck.TakeFromTop()!));
        Assert.Equal([$"· {name} — Busca: Zalbresa (deck → {name}); Zalbresa: {name} HP +20"], lines);
    }

    /// <summary>The oshi answers in the middle of the rules, where no ability resolves.</summary>
    [Fact]
    public void An_oshi_who_saves_a_life_tells_what_it_cost()
    {
        var (effects, me) = (new EffectRuntime().Registry, table.Local);
        EffectNarrator.Install(effects, me);
        CardEffectRegistry.Last = effects;
        (me.Oshi, me.Stage.Center, table.State.TurnPlayerIndex) = (MatchTable.Card("qBP05-001", me), MatchTable.NewMember(me, "qBP05-008"), 1);
        while (me.VeskaPower.Count < 3) me.VeskaPower.PlaceOnTop(MatchTable.Card(MatchTable.Member, me));
        me.Stage.Center.DamageTaken = 500;
        new CheckTimingEngine(effects).Run(table.State, []);
        Assert.Equal([$"· Zembrisa Yambrosa — This Is Super Bad, Huh?: {name}, {name} (veska Power → archive)"], lines);
    }

    [Fact]
    public void Cards_that_a_revealing_ability_finds_are_shown_and_drawn_ones_are_not()
    {
        var shown = new List<CardInstance>();
        CardChoice.LookObserver = (_, chosen) => shown.AddRange(chosen);
        var source = new CardInstance { Owner = table.Local, Definition = new() { Name = "Buscadora", AbilityText = "Reveal 1 card and add it to your hand." } };
        table.Local.Archive.PlaceOnTop(source);
        var (found, drawn) = (table.Local.Deck.Cards[2], table.Local.Deck.Cards[^1]);
        Resolve(source, "Busca", () =>
        {
            EffectNarrator.NoteTopDraw(drawn);
            foreach (var card in new[] { found, drawn })
            {
                table.Local.Deck.Remove(card);
                table.Local.Hand.PlaceOnTop(card);
            }
        });
        CardChoice.LookObserver = null;
        Assert.Equal([found], shown);
    }

    void Resolve(CardInstance source, string ability, Action deed)
    {
        var previous = AbilityContext.Enter(source, table.State, ability);
        deed();
        AbilityContext.Exit(previous);
    }

    static string Word(string word) => EffectRuntime.Word(word);
}
