/*
 * Sets a member's damage directly or has one member deal it to another, for testing. Show
 * remembers the match and picks a target and a source, the arrows change them, and the buttons go
 * through TryReadAmount to the TurnController, which accepts or refuses. OnUpdate repaints while
 * the panel is showing and hides it once the remembered match is no longer the current one. Show
 * has to run before Members is read, since that uses the remembered match.
 */
using System.Globalization;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTCG.Qa;

/// <summary>Sets a member's damage, or lets one member damage another.</summary>
public sealed class QaDamagePanel : QaPanel
{
    static QaDamagePanel? instance;

    /// <summary>The match for which the panel was opened.</summary>
    GameState? match;
    /// <summary>
    /// Stays set when the member leaves the stage. Paint asks the controller whether she is still
    /// there and switches the buttons off if not.
    /// </summary>
    VeskamemStack? target;
    VeskamemStack? source;

    TextField amount = null!;
    Label targetLabel = null!;
    Label sourceLabel = null!;
    Label status = null!;
    Button directButton = null!;
    Button artsButton = null!;
    Button specialButton = null!;

    static TurnController? Turns => QaMatch.Controller;
    /// <summary>
    /// Comparing the states keeps members of an earlier match from being used in a new one.
    /// </summary>
    bool IsCurrent => TestingRules.CanAssignDamage && QaMatch.Active && QaMatch.State == match;
    /// <summary>
    /// Stricter than IsCurrent: while only this one fails, the panel stays open with its buttons
    /// off.
    /// </summary>
    bool IsUsable => IsCurrent && Turns?.CanAssignTestingDamage == true;
    /// <summary>
    /// Built anew on every read, so it follows the stage. Stacks without cards are left out because
    /// TopCard is read from the members.
    /// </summary>
    List<VeskamemStack> Members => [.. match!.AllMembers().Where(static member => member.Cards.Count > 0)];

    public static QaDamagePanel Create() => Single(ref instance, 5250);

    /// <param name="selected">Who is to take the damage, if that is known already.</param>
    public void Show(VeskamemStack? selected)
    {
        if (!TestingRules.CanAssignDamage || !QaMatch.Active) return;
        match = QaMatch.State;
        // A selected member that isn't in the list is replaced by the first one, or by null when
        // there is none.
        target = selected is not null && Members.Contains(selected) ? selected : Members.FirstOrDefault();
        // Prefers a member of the other owner and falls back to the target herself. With no
        // members Find never runs its condition, so the null target isn't touched and both stay
        // null.
        source = Members.Find(member => member.TopCard.Owner != target!.TopCard.Owner) ?? target;
        ShowDamage();
        status.Text = "";
        Open();
    }

    protected override void Build()
    {
        var box = AddBox(new(460, -150), new(1000, 780), veil: 0.8f);
        Text(box, "Title", "tester.damage_title", 28, new(25, -20), new(750, 45));
        Push(box, "Close", "tester.close", new(805, -20), new(170, 45), QaUi.Neutral, Hide, 20);
        Text(box, "Help", "tester.damage_help", 18, new(25, -80), new(950, 95));

        Text(box, "TargetTitle", "tester.damage_target", 20, new(25, -180), new(900, 30));
        targetLabel = QaUi.Label(box, "Target", "", 19, new(100, -220), new(800, 72));
        // Changing the target also puts her present damage in the amount box. The source's arrows
        // leave the typed amount alone.
        AddArrows(box, "Target", -220, step => target = Neighbour(target, step), alsoAmount: true);
        Text(box, "AmountTitle", "tester.damage_amount", 20, new(25, -310), new(560, 36));
        amount = QaUi.InputBox(box, "0", new(650, -300), new(325, 50));
        amount.Limit = 5;
        directButton = Push(box, "SetCounters", "tester.damage_direct", new(25, -365), new(950, 48), QaUi.Neutral, SetCounters, 20);

        Text(box, "SourceTitle", "tester.damage_source", 20, new(25, -440), new(900, 32));
        sourceLabel = QaUi.Label(box, "Source", "", 19, new(100, -480), new(800, 65));
        AddArrows(box, "Source", -480, step => source = Neighbour(source, step), alsoAmount: false);
        artsButton = Push(box, "ArtsDamage", "tester.damage_arts", new(25, -565), new(465, 55), QaUi.Bad, () => Deal(special: false), 20);
        specialButton = Push(box, "SpecialDamage", "tester.damage_special", new(510, -565), new(465, 55), QaUi.Bad, () => Deal(special: true), 20);
        Text(box, "IdleHelp", "tester.damage_idle", 17, new(25, -640), new(950, 45));
        status = QaUi.Label(box, "Status", "", 18, new(25, -700), new(950, 65), QaUi.Gold);
    }

    protected override void Paint()
    {
        var (hasTarget, hasSource) = (Turns?.TestingMemberOnStage(target) == true, Turns?.TestingMemberOnStage(source) == true);
        targetLabel.Text = Describe(target) + (hasTarget ? "\n" + Loc.T("tester.damage_current", target!.DamageTaken, target.RemainingHp, target.EffectiveHp) : "");
        sourceLabel.Text = Describe(source);
        QaUi.Enable(directButton, IsUsable && hasTarget, QaUi.Neutral);
        // Dealing damage needs both members on the stage, while setting the counters needs just
        // the target.
        QaUi.Enable(artsButton, IsUsable && hasTarget && hasSource, QaUi.Bad);
        QaUi.Enable(specialButton, IsUsable && hasTarget && hasSource, QaUi.Bad);
    }

    protected override void OnUpdate()
    {
        if (!IsShowing) return;
        // Repainting here keeps HP, names and buttons in step with a match that goes on behind the
        // panel.
        if (IsCurrent) Paint();
        else Hide();
    }

    void AddArrows(Node box, string name, float y, Action<int> choose, bool alsoAmount)
    {
        QaUi.Push(box, name + "Prev", "◀", new(25, y), new(65, 55), QaUi.Neutral, () => Turn(-1), 20);
        QaUi.Push(box, name + "Next", "▶", new(910, y), new(65, 55), QaUi.Neutral, () => Turn(1), 20);

        void Turn(int step)
        {
            // Neighbour divides by the number of members, so an empty list must stop here.
            if (Members.Count == 0) return;
            // The choice has to come first, because ShowDamage reads the new target.
            choose(step);
            if (alsoAmount) ShowDamage();
            status.Text = "";
            Paint();
        }
    }

    VeskamemStack Neighbour(VeskamemStack? member, int step)
    {
        var members = Members;
        // Goes round at both ends: with three members, a step of -1 from index 0 gives (0 - 1 + 3)
        // % 3 = 2. Adding the count keeps the remainder from being negative. A missing member
        // counts as -1, so a step forward then gives index 0.
        return members[((member is null ? -1 : members.IndexOf(member)) + step + members.Count) % members.Count];
    }

    /// <summary>
    /// Without a target the box shows 0. The invariant culture matches the one TryReadAmount parses
    /// with.
    /// </summary>
    void ShowDamage() => amount.SetQuietly((target?.DamageTaken ?? 0).ToString(CultureInfo.InvariantCulture));

    void SetCounters()
    {
        if (!TryReadAmount(out var damage)) return;
        // TryReadAmount has made sure of a controller. A refusal changes just the message, which
        // names the limit.
        status.Text = Turns!.SetTestingDamage(target, damage) ? Loc.T("tester.damage_saved") : Loc.T("tester.damage_direct_limit", Limit);
        Paint();
    }

    /// <summary>
    /// Success closes the panel; a refusal keeps it open with the typed amount, so it can be
    /// corrected.
    /// </summary>
    void Deal(bool special)
    {
        if (!TryReadAmount(out var damage)) return;
        // What comes of it is to be seen on the board.
        if (Turns!.ApplyTestingDamage(source, target, damage, special)) Hide();
        else status.Text = Loc.T("tester.damage_invalid");
    }

    /// <summary>
    /// One less than the target's HP, so 100 gives 99. Without a target it is 0 and not -1. It
    /// serves the message; the controller decides what is accepted.
    /// </summary>
    int Limit => Math.Max(0, (target?.EffectiveHp ?? 0) - 1);

    /// <summary>
    /// Whether damage can be given now is checked before the text is. A sign is allowed, but empty
    /// text, spaces or "1.5" fail. No range is checked here. On false the status already says why.
    /// </summary>
    bool TryReadAmount(out int damage)
    {
        damage = 0;
        if (!IsUsable) status.Text = Loc.T("tester.damage_idle");
        else if (!int.TryParse(amount.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out damage)) status.Text = Loc.T("tester.damage_invalid");
        else return true;
        return false;
    }

    /// <summary>
    /// The check for cards comes first because an empty stack has no top card to name.
    /// </summary>
    static string Describe(VeskamemStack? member) =>
        member is not { Cards.Count: > 0 } ? "—" : $"{member.TopCard.Owner.Name} / {SpotOf(member)} / {CardText.Name(member.TopDefinition)}";

    /// <summary>Where the member stands, such as "Back 2".</summary>
    internal static string SpotOf(VeskamemStack member)
    {
        var stage = member.TopCard.Owner.Stage;
        // Back positions are counted from 1 for the reader, so index 1 shows as 2.
        return member == stage.Center ? Loc.T("tester.field_spot_center")
            : member == stage.Collab ? Loc.T("tester.field_spot_collab")
            : string.Create(CultureInfo.InvariantCulture, $"{Loc.T("tester.field_spot_back")} {stage.Back.IndexOf(member) + 1}");
    }
}
