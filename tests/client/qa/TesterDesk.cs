using VeskaTCG.Qa;

namespace VeskaTcg.Tests.Client.Qa;

/// <summary>The game as a tester starts it, with nothing tested yet.</summary>
sealed class TesterDesk
{
    public TesterDesk(params string[] switches)
    {
        Restart();
        TesterAccess.Set(true);
        foreach (var pref in switches) Flip(pref);
    }

    /// <summary>Starts the tools again with what is on the disk.</summary>
    public static void Restart()
    {
        TesterAccess.Reload();
        QaOutbox.Reload();
        QaBootstrap.Install();
    }

    public static void Flip(string pref) => QaTestingToggles.Toggle(QaTestingToggles.All.Single(toggle => toggle.Pref == pref));
}
