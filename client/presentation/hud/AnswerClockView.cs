using VeskaTcg.Platform;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>Counts down, over whatever is asked, the time for an answer in the other player's turn.</summary>
public sealed class AnswerClockView : Component, IDisposable
{
    public const float Seconds = 60;

    const float WarnFrom = 15;
    const int Order = 3100;

    float left = Seconds;
    IDisposable? turnTime;

    /// <summary>The question takes its default answer.</summary>
    public bool IsUp => this.IsAlive() && left <= 0;

    public Label Text { get; private set; } = null!;

    /// <summary>Runs until it is disposed. The turn's clock gets that time back, as it does on the other device.</summary>
    public static AnswerClockView Begin(PhaseHudView? hud)
    {
        var root = new Node("AnswerClock");
        root.Add<Canvas>(canvas => (canvas.SortingOrder, canvas.Fit) = (Order, CanvasFit.Whole));
        return root.Add<AnswerClockView>(clock => clock.turnTime = hud?.BeginRefundableWait());
    }

    public void Dispose()
    {
        turnTime?.Dispose();
        if (this.IsAlive()) Node.Destroy();
    }

    protected override void OnCreated()
    {
        var plate = new Node("Plate", Node).Place(Anchor.Top, new(0, -12), new(420, 60)).Surface(Style.Night.WithAlpha(0.94f), corner: 24);
        foreach (var picture in plate.GetAllInChildren<Picture>()) picture.PointerTarget = false;
        Text = new Node("Text", plate).Stretch(20, 0, 20, 0).Write(28, bold: true).Fit(16);
        Paint();
    }

    protected override void OnUpdate()
    {
        left -= Clock.UnscaledDelta;
        Paint();
    }

    void Paint() =>
        (Text.Text, Text.Color) = (Loc.T("net.answer_within", GameStartController.ClockText(left)), left > WarnFrom ? Style.Paper : Style.Warn);
}
