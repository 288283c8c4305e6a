/*
 * Lays out the lesson as one ordered list, which the constructor stores in Steps and the director
 * walks with a cursor. Read makes pages that end when the player moves on; Do makes pages that end
 * with a deed. Their rules are small predicates built by Any, With, On and Either, and a few steps
 * refine them with a "with" block. With and On look a role up when an act is judged, not when the
 * list is built, so the list can be made before Assign has given any card its role.
 */
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using static VeskaTCG.Tutorial.TutorialActKind;
using static VeskaTCG.Tutorial.TutorialAnchor;
using static VeskaTCG.Tutorial.TutorialTarget;

namespace VeskaTCG.Tutorial;

// The lesson itself, step by step.
public sealed partial class TutorialScript
{
    /// <summary>
    /// Indexes 0 to 4 of the back zone, in the numbering that the setup steps use too: B is shown
    /// to slot 0, D to slot 1 and later C to slot 2.
    /// </summary>
    static readonly TutorialTarget[] BackRow = [.. Enumerable.Range(0, 5).Select(static place => Slot(ZoneId.Back, place))];

    /// <summary>
    /// Order is behaviour here. A Checkpoint belongs on the first step of a group only: RunSteps
    /// clears the reached point as soon as it shows one step, so the steps after it must have none
    /// to follow on, and the next one that has one ends the run. At ignores a checkpoint that is
    /// not the one at the cursor, so the names must come in the order in which the match reports
    /// them. Later steps build on earlier deeds: t3.oshi offers only white cards attached to the
    /// stack that holds D, and an empty list if there are none.
    /// </summary>
    List<TutorialStep> BuildSteps() =>
    [
        Read("rps.intro", "setup", "setup") with { Checkpoint = "rps" },
        Do("rps.pick", "setup", Any(RpsPick), targets: [Button("Loading_Pickers")]),
        Read("rps.won", "setup") with { Checkpoint = "rps.won" },
        Do("rps.first", "setup", Any(StartFirst), targets: [Button("Btn_IStart")]),

        Read("intro.welcome", "intro", "intro", Center) with { Checkpoint = "setup.intro" },
        Read("intro.win", "intro", "win", Center, targets: [Slot(ZoneId.Life), Rival(ZoneId.Life)]),
        Read("intro.status", "intro", "status", Center),

        Read("cards.oshi", "cards", "oshi", targets: [Slot(ZoneId.Oshi)]),
        Read("cards.veskamem", "cards", "veskamem", Center),
        Read("cards.support", "cards", "support", Center),
        Read("cards.cheer", "cards", "cheer", targets: [Slot(ZoneId.CheerDeck)]),

        Read("zones.intro", "zones", "areas", Center),
        Read("zones.stage", "zones", targets: [Slot(ZoneId.Center), Slot(ZoneId.Collab), .. BackRow]),
        Read("zones.oshi", "zones", targets: [Slot(ZoneId.Oshi)]),
        Read("zones.center", "zones", targets: [Slot(ZoneId.Center)]),
        Read("zones.collab", "zones", targets: [Slot(ZoneId.Collab)]),
        Read("zones.back", "zones", targets: [.. BackRow]),
        Read("zones.deck", "zones", targets: [Slot(ZoneId.Deck)]),
        Read("zones.veskapower", "zones", targets: [Slot(ZoneId.VeskaPower)]),
        Read("zones.life", "zones", targets: [Slot(ZoneId.Life)]),
        Read("zones.cheerdeck", "zones", targets: [Slot(ZoneId.CheerDeck)]),
        Read("zones.archive", "zones", targets: [Slot(ZoneId.Archive)]),
        Read("zones.rival", "zones", anchor: Bottom, targets: [Rival(ZoneId.Center), Rival(ZoneId.Oshi)]),

        Read("deck.rules", "deck", "deck", targets: [Slot(ZoneId.Deck), Slot(ZoneId.CheerDeck)]),

        Read("setup.steps", "setup", "setup", Center),
        Read("setup.s1", "setup", targets: [Slot(ZoneId.Deck)]),
        Read("setup.s2", "setup", targets: [Slot(ZoneId.CheerDeck)]),
        Read("setup.s3", "setup", targets: [Slot(ZoneId.Oshi)]),
        Read("setup.s4", "setup", anchor: Center),
        Read("setup.s5", "setup") with { Checkpoint = "setup.hand" },
        Read("setup.s6", "setup", "setup"),
        Do("setup.keep", "setup", Any(Keep), targets: [Button("Mulligan_Keep")]),
        Read("setup.s7", "setup", "place") with { Checkpoint = "setup.place" },
        Do("setup.center", "setup", With(PlaceCenter, "A"), targets: [Card("A"), Slot(ZoneId.Center)]),
        Do("setup.back1", "setup", With(PlaceBack, "B"), targets: [Card("B"), Slot(ZoneId.Back)]),
        Do("setup.back2", "setup", With(PlaceBack, "D"), targets: [Card("D"), Slot(ZoneId.Back, 1)]),
        Do("setup.backdone", "setup", Any(NextPhase), targets: [Button("Btn_NextPhase")]),
        Read("setup.s8", "setup", targets: [Slot(ZoneId.Life), Slot(ZoneId.Oshi)]) with { Checkpoint = "setup.life" },
        Read("setup.trim", "setup", targets: [Slot(ZoneId.Life), Rival(ZoneId.Life)]),
        Read("setup.s9", "setup", anchor: Center) with { Checkpoint = "setup.flip" },
        Read("setup.s10", "progression", "progression", Center),

        Read("t1.reset", "reset", "reset") with { Checkpoint = "t1.reset" },
        Read("t1.draw", "draw", "draw", targets: [Slot(ZoneId.Deck)]) with { Checkpoint = "t1.draw" },
        Read("t1.cheer", "cheer", "cheerphase") with { Checkpoint = "t1.cheer" },
        Do("t1.cheer.do", "cheer", On(Cheer, "D"), targets: [Card("D")]),
        Read("t1.main", "main", "main") with { Checkpoint = "t1.main" },
        Do("t1.place", "main", With(PlaceVeskamem, "C"), targets: [Card("C"), Slot(ZoneId.Back, 2)]),
        Read("t1.collab.info", "collab", "collab", targets: [Card("B")]),
        Do("t1.collab", "collab", On(Collab, "B"), targets: [Card("B"), Slot(ZoneId.Collab)]),
        Read("t1.collabfx", "collab", targets: [Card("G")]),
        Do("t1.gremolik", "main", With(PlaceVeskamem, "G"), targets: [Card("G")]),
        Read("t1.support.info", "support", "supportuse", targets: [Card("P")]),
        Do("t1.support", "support", With(Support, "P"), targets: [Card("P")]) with { ChoiceCardRole = "R", MinimumCards = 1 },
        Read("t1.end.info", "main", targets: [Card("U"), Card("S2")]),
        Do("t1.next", "main", Any(NextPhase), targets: [Button("Btn_NextPhase")]),
        Read("t1.perf", "performance", "performance", Center) with { Checkpoint = "t1.perf" },
        Read("t1.end", "end", "end", Center) with { Checkpoint = "t1.end" },

        Read("t2.start", "rival", anchor: Center) with { Checkpoint = "t2.reset" },
        Read("t2.attack", "rival", "target", targets: [Card("A")]) with { Checkpoint = "t2.attack" },
        Read("t2.down", "down", "down") with { Checkpoint = "t2.down" },
        Do("t2.lifepick", "down", On(PickVeskamem, "D"), targets: [Card("D")]),
        Read("t2.after", "down") with { Checkpoint = "t2.end" },
        Read("t2.recenter.info", "end") with { Checkpoint = "t2.recenter" },
        Do("t2.recenter", "end", On(PickVeskamem, "D"), targets: [Card("D"), Slot(ZoneId.Center)]),

        Read("t3.reset", "reset", "reset") with { Checkpoint = "t3.reset" },
        Read("t3.draw", "draw") with { Checkpoint = "t3.draw" },
        Read("t3.cheer", "cheer") with { Checkpoint = "t3.cheer" },
        Do("t3.cheer.do", "cheer", On(Cheer, "C"), targets: [Card("C")]),
        Read("t3.bloom.info", "bloom", "bloom") with { Checkpoint = "t3.main" },
        Do("t3.bloom", "bloom", With(Bloom, "S1", onto: "D"), targets: [Card("S1"), Card("D")]),
        Read("t3.bloomfx", "bloom", targets: [Card("Z")]),
        Do("t3.buzz", "bloom", With(Bloom, "Z", onto: "C"), targets: [Card("Z"), Card("C")]),
        Read("t3.oshi.info", "oshi", "oshiskill", targets: [Slot(ZoneId.Oshi)]),
        Do("t3.oshi", "oshi", Either(act => act is { Kind: OshiSkill, Name: "Replacement" }, On(PickVeskamem, "C")), targets: [Slot(ZoneId.Oshi)]) with
        {
            Complete = Any(OshiSkill),
            CardSourceRole = "D",
            CardRecipientRole = "C",
            CardSelectionColor = CardColor.White,
        },
        Read("t3.baton.info", "baton", "baton", targets: [Card("D")]),
        Do("t3.baton", "baton", Either(Any(BatonPass), On(PickVeskamem, "C")), targets: [Card("D")]) with { Complete = Any(BatonPass) },
        Read("t3.gremolik.info", "collab", targets: [Card("G")]),
        Do("t3.gremolik", "collab", On(Collab, "G"), targets: [Card("G")]) with { MinimumCards = 1, CardSelectionColor = CardColor.Green },
        Read("t3.rostemi.info", "support", targets: [Card("R")]),
        Do("t3.rostemi", "support", With(Support, "R"), targets: [Card("R")]),
        Read("t3.dolu.info", "main", targets: [Card("DL")]),
        Do("t3.dolu", "main", With(PlaceVeskamem, "DL"), targets: [Card("DL")]),
        Do("t3.toperf", "main", Any(NextPhase), targets: [Button("Btn_NextPhase")]),
        Read("t3.perf", "performance", "performance", Center) with { Checkpoint = "t3.perf" },
        Read("t3.arts", "performance", "arts", Center),
        Read("t3.critical", "performance", "critical", targets: [Card("S2")]),
        Do("t3.attack", "performance", Either(IsFinalArt, On(Target, "X")), anchor: Bottom, targets: [Card("C"), Card("X")]) with { Complete = On(Target, "X") },

        Read("end.win", "end", "win", Center) with { Checkpoint = "end" },
        Read("end.summary", "end", "progression", Center),
        Read("end.choice", "end", anchor: Center) with { Finale = true },
    ];

    /// <summary>
    /// Leaves Allow null, which makes IsAction false. The director then sets no expected step, so
    /// Allows refuses every act until the page is done and a Do step comes up. Without targets the
    /// list is empty, not null.
    /// </summary>
    static TutorialStep Read(string id, string chapter, string? image = null, TutorialAnchor anchor = Top, TutorialTarget[]? targets = null) =>
        new(id, chapter) { Image = image, Anchor = anchor, Targets = targets ?? [] };

    /// <summary>
    /// The allow rule also ends the step, unless a "with" block sets Complete; then Did judges by
    /// Complete alone. RunSteps stops at such a step, and the cursor moves on only once Did gets a
    /// fitting act. The default anchor matters as well: IsAsking is true only for an action at Top,
    /// so it stays false during t3.attack, which sits at Bottom.
    /// </summary>
    static TutorialStep Do(string id, string chapter, Predicate<TutorialAct> allow, TutorialAnchor anchor = Top, TutorialTarget[]? targets = null) =>
        new(id, chapter) { Allow = allow, Anchor = anchor, Targets = targets ?? [] };

    /// <summary>
    /// Index stays 0, so this points at the first place of the opponent's zone.
    /// </summary>
    static TutorialTarget Rival(ZoneId zone) => Slot(zone, side: PlayerSide.Opponent);

    /// <summary>
    /// Looks at the kind alone and ignores card, stack and name. That suits a Complete rule whose
    /// details Allow has already checked: t3.oshi allows only the skill named "Replacement", then
    /// ends on any OshiSkill.
    /// </summary>
    static Predicate<TutorialAct> Any(TutorialActKind kind) => act => act.Kind == kind;

    /// <summary>Something done with this very card, not with a copy of it.</summary>
    Predicate<TutorialAct> With(TutorialActKind kind, string role, string? onto = null) =>
        act => act.Kind == kind && act.Card is { } card && card == Role(role) && (onto is null || act.StackHas(Role(onto)));

    /// <summary>
    /// Asks about the stack the act concerns, where With asks about the card itself. t3.oshi relies
    /// on this: it names C after t3.buzz has had Z bloom onto C's stack. Being an instance method,
    /// it reads the roles of this script at each call.
    /// </summary>
    Predicate<TutorialAct> On(TutorialActKind kind, string role) => act => act.Kind == kind && act.StackHas(Role(role));

    /// <summary>
    /// Lets through a deed made of two acts, such as a baton pass and the pick of C. Such a step
    /// needs its own Complete, or whichever act came first would end it: in t3.attack, choosing the
    /// art would move the cursor on before X was targeted.
    /// </summary>
    static Predicate<TutorialAct> Either(Predicate<TutorialAct> one, Predicate<TutorialAct> other) => act => one(act) || other(act);

    /// <summary>
    /// Compares the start of the name exactly, case included, so whatever follows the prefix does
    /// not matter. A null name gives null, which is not true, and the act is refused.
    /// </summary>
    static bool IsFinalArt(TutorialAct act) => act.Kind == Arts && act.Name?.StartsWith(FinalArtPrefix, StringComparison.Ordinal) == true;
}
