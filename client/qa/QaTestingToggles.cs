using VeskaTcg.Platform;

namespace VeskaTCG.Qa;

/// <summary>The switches that a tester sets, kept from run to run. Without tester rights none of them counts.</summary>
public static class QaTestingToggles
{
    static readonly Switch Mulligan = new("qa.setMulligan", "tester.set_mulligan", static _ => OfferOpeningHand());
    static readonly Switch Time = new("qa.unlimitedTime", "tester.unlimited_time", static on => TestingRules.UnlimitedTime = on);
    static readonly Switch Search = new("qa.deckSearch", "tester.deck_search");
    static readonly Switch Life = new("qa.lifeEdit", "tester.life");
    static readonly Switch Field = new("qa.fieldEdit", "tester.field_edit");
    static readonly Switch Cheers = new("qa.cheerEdit", "tester.cheer_edit");
    static readonly Switch Archive = new("qa.archiveEdit", "tester.archive_edit");
    static readonly Switch NoAi = new("qa.disableAi", "tester.disable_ai", static on =>
    {
        TestingRules.DisableOpponentAi = on;
        OfferOpeningHand();
    });
    static readonly Switch Ask = new("qa.askEffects", "tester.ask_effects");

    /// <summary>Raised when a switch, or whether it counts, may have changed.</summary>
    public static event Action? Changed;

    public static IReadOnlyList<Switch> All { get; } =
    [
        Mulligan, Time, Search,
        new("qa.skipRps", "tester.skip_rps", static on => TestingRules.SkipRockPaperScissors = on),
        Life, Field, Cheers, Archive, NoAi,
        new("qa.cardEdit", "tester.card_edit", static on => TestingRules.CardEditing = on),
        Ask,
        new("qa.damageEdit", "tester.damage_edit", static on => TestingRules.DamageEditing = on),
        new("qa.repeatBloom", "tester.repeat_bloom", static on => TestingRules.RepeatBloom = on),
    ];

    public static bool UnlimitedTime => Time.On;
    public static bool DeckSearch => Search.On;
    public static bool LifeEdit => Life.On;
    public static bool FieldEdit => Field.On;
    public static bool CheerEdit => Cheers.On;
    public static bool ArchiveEdit => Archive.On;
    public static bool AskEffects => Ask.On;

    public static void Load()
    {
        foreach (var toggle in All) toggle.On = App.Preferences.GetInt(toggle.Pref) == 1;
        Reapply();
    }

    /// <summary>Tester rights have come or gone.</summary>
    public static void Reapply()
    {
        foreach (var toggle in All) toggle.Apply?.Invoke(toggle.On && TesterAccess.Granted);
        Changed?.Invoke();
    }

    public static void Toggle(Switch? toggle)
    {
        if (toggle is null) return;
        toggle.On = !toggle.On;
        App.Preferences.Set(toggle.Pref, toggle.On ? 1 : 0);
        App.Preferences.Save();
        toggle.Apply?.Invoke(toggle.On && TesterAccess.Granted);
        Changed?.Invoke();
    }

    /// <summary>The next start finds every switch as the tester left it.</summary>
    public static void TurnOffForThisRun()
    {
        foreach (var toggle in All) toggle.On = false;
        Reapply();
    }

    /// <summary>Whoever plays both sides also deals both hands.</summary>
    static void OfferOpeningHand() =>
        TestingRules.ChooseOpeningHand = (Mulligan.On || NoAi.On) && TesterAccess.Granted ? QaOpeningHand.Choose : null;

    /// <summary>One switch of the tools panel.</summary>
    /// <param name="Pref">The setting that keeps it.</param>
    /// <param name="LabelKey">Names its text, and with "_tip" its explanation.</param>
    /// <param name="Apply">Told whether it counts.</param>
    public sealed record Switch(string Pref, string LabelKey, Action<bool>? Apply = null)
    {
        public bool On { get; internal set; }
        public string TipKey => LabelKey + "_tip";
    }
}
