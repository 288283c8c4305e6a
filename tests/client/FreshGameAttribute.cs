using System.Reflection;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Qa;
using Xunit.Sdk;

namespace VeskaTcg.Tests.Client;

/// <summary>
/// Gives every test of an assembly a game that has only just started, in Spanish, and an empty temporary folder of its own, in which
/// the player's files lie too. No test has to put back what it changed.
/// </summary>
/// <remarks>A test's constructor runs before <see cref="Before"/>, so each game is prepared when the test before it ends.</remarks>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class FreshGameAttribute : BeforeAfterTestAttribute
{
    static readonly DirectoryInfo Folders = Directory.CreateTempSubdirectory("veska-tests-");
    static readonly StaticState AtTheStart;
    static DirectoryInfo? folder;
    static DirectoryInfo? spent;
    static int tests;

    static FreshGameAttribute()
    {
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Remove(Folders);
        // Reading the cards takes longer than most tests, so that is done before the state is taken.
        App.Begin();
        StreamingFiles.Capture();
        CardCatalog.Reload();
        ArtsData.Reload();
        CardTextEs.Reload();
        CardTextJa.Reload();
        // The worker counts threads, which no reset ends.
        AtTheStart = new([typeof(GameState).Assembly, typeof(CardCatalog).Assembly], except: typeof(EffectWorker));
        Prepare();
    }

    /// <summary>The last test's folder goes only now, since its Dispose came after <see cref="After"/>.</summary>
    public override void Before(MethodInfo methodUnderTest) => Remove(spent);

    public override void After(MethodInfo methodUnderTest) => Prepare();

    static void Prepare()
    {
        // What still stands on the screen says farewell to the state that it knows.
        App.Begin(new() { Folders = App.Folders });
        ArtCache.Reset();
        AtTheStart.Restore();

        (spent, folder) = (folder, Folders.CreateSubdirectory($"{++tests}"));
        Environment.SetEnvironmentVariable(OperatingSystem.IsWindows() ? "TMP" : "TMPDIR", folder.FullName);
        GameFiles.Begin(new());
        Directory.CreateDirectory(App.Folders.Data);
        QaExport.Destination = Path.Combine(folder.FullName, "export");
    }

    static void Remove(DirectoryInfo? used)
    {
        try
        {
            if (Directory.Exists(used?.FullName)) used!.Delete(recursive: true);
        }
        catch (IOException inUse)
        {
            Console.Error.WriteLine($"{used} stays for now: {inUse.Message}");
        }
    }
}
