/*
 * Builds the plate below the panel and writes up to three lines on it: the prompt, the time left
 * and the trouble. ShowLine composes them anew from the current fields, so whoever changes one of
 * these calls it afterwards. The plate is made on the first call that finds a Hud, then reused.
 */
using VeskaTcg.Platform;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

public sealed partial class SetupPromptView
{
    const float Least = 76;
    const float Most = 210;
    const float Rim = 14;
    const string Alarm = "#FF8C7A";

    static readonly Color Gold = new(0.93f, 0.8f, 0.45f);

    Node? plate;
    Label? line;

    /// <summary>Adds the prompt to the panel whose button it uses. Below that panel stands what the player is asked to do.</summary>
    public static SetupPromptView Create(PhaseHudView hud) => hud.Node.Add<SetupPromptView>(prompt => prompt.Hud = hud);

    void ShowLine()
    {
        if (Hud is null) return;
        if (plate is null)
        {
            plate = new Node("Prompt", Hud.Node)
            {
                AnchorMin = Anchor.BottomLeft,
                AnchorMax = Anchor.BottomRight,
                Pivot = Anchor.Top,
                Position = new(0, -12),
                Size = new(0, Least),
            };
            plate.Surface(shadow: false).Add<KeepClear>();
            line = new Node("Text", plate).Stretch(Rim, Rim, Rim, Rim).Write(18, color: Gold).Fit(12);
        }
        // The time alone doesn't bring up the plate; it takes a prompt or trouble.
        plate.Active = Text + trouble != "";
        var time = timeLeft.Text == "" ? "" : $"<color={(timeLeft.Hurry ? Alarm : "#FFFFFF")}><size=28><b>{timeLeft.Text}</b></size></color>";
        string[] parts = [GameLogCardMarkup.Plain(Text), time, trouble == "" ? "" : $"<color={Alarm}>{trouble}</color>"];
        (line!.Font, line.Text) = (Loc.CurrentFont(), string.Join('\n', parts.Where(static part => part != "")));
        // Measured only after font and text are set. A text 100 high gives 128 with both rims; one
        // below 48 still gives 76.
        plate.Height = Math.Clamp(line.PreferredHeight + 2 * Rim, Least, Most);
    }
}
