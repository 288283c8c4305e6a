namespace VeskaTcg.Bench;

/// <summary>How many cores the home keeps busy while the window runs at its own pace.</summary>
abstract class HomeAtRest : HomeFrames
{
    protected HomeAtRest() => Window.FrameCap = 60;

    public override double Measure()
    {
        double spent = 0;
        var passed = Milliseconds(() => spent = ProcessorMilliseconds(() =>
        {
            for (var i = 0; i < Many; i++) Window.RunFrame();
        }));
        return spent / passed;
    }
}
