/*
 * Tests recording a match into frames and writing, reading and importing the packed JSON replay.
 * Each test gets its own recorder over a fresh table, feeds it log lines and actions through
 * static calls, and ends it with Save or, at the latest, Dispose. Expected values come from the
 * recorder's document, from Read, or from Unpacked, which opens the file without the recorder's
 * help.
 */
using System.IO.Compression;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client.Game;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.Presentation;

public sealed class ReplayTests : IDisposable
{
    readonly MatchTable table = new();
    /// <summary>
    /// The recorder gets a closure over this field, so a test can flip it later and the next
    /// capture sees the new value.
    /// </summary>
    bool still = true;

    public ReplayTests() => Recorder = new(table.State, "{}", () => still);

    MatchReplayRecorder Recorder { get; }

    public void Dispose() => Recorder.Stop();

    [Fact]
    public void A_frame_holds_what_was_said_since_the_last_change()
    {
        MatchReplayRecorder.Log("a");
        // Nothing on the table has changed yet, so this adds no frame and "a" keeps waiting. The
        // capture with still false adds none either; the third one makes the frame that carries
        // both "a" and "choice:1".
        Recorder.Capture("Main");
        MatchReplayRecorder.Action("choice:1");
        table.Local.Stage.Center!.DamageTaken = 10;
        still = false;
        Recorder.Capture("Main");
        still = true;
        Recorder.Capture("Main");
        var frames = Recorder.Document.Frames;
        Assert.Equal(["Inicio", "Main"], frames.Select(frame => frame.Label));
        Assert.Equal((frames[0].Hash, "a", "choice:1"), (frames[1].Previous, Assert.Single(frames[1].Log), Assert.Single(frames[1].Actions)));
        Assert.Equal("center", frames[1].Views[0].Players[0].Stacks[0].Zone);
    }

    [Fact]
    public void A_saved_replay_comes_back_as_it_was()
    {
        // Without a center, the whole stage may stand in the back row.
        table.Local.Stage.Center = table.Local.Stage.Collab = null;
        while (table.Local.Stage.HasRoomFor(1)) table.Local.Stage.Back.Add(MatchTable.NewMember(table.Local));
        MatchReplayRecorder.Log("<b>«ñ» 初音 \"x\"</b>");
        table.State.Rng.Next(1, 100);
        var file = Recorder.Save("0123");
        Assert.Equal("0123.replay.gz", file);
        Assert.Null(MatchReplayRecorder.Current);
        var read = MatchReplayRecorder.Read(file);
        Assert.Equal((Recorder.Document.Digest, "Fin", "{}"), (read.Digest, read.Frames[^1].Label, read.Configuration));
        Assert.Equal("<b>«ñ» 初音 \"x\"</b>", read.Frames[^1].Log[0]);
        // Compares the text as well as the digest: writing the read document again must give the
        // very JSON that is in the file.
        Assert.Equal(MatchReplayRecorder.ToJson(read), Unpacked(file));
    }

    [Fact]
    public void What_the_disk_refuses_can_be_watched_and_is_written_at_the_end()
    {
        // A plain file under the folder's name keeps the folder from being made, so Save can only
        // hold the replay in memory, and Read serves it from there. Once the obstacle is gone,
        // App.Quit writes it.
        File.WriteAllText(MatchReplayRecorder.ReplayFolder, "no folder");
        var file = Recorder.Save("0123");
        Assert.Equal(Recorder.Document.Digest, MatchReplayRecorder.Read(file).Digest);
        File.Delete(MatchReplayRecorder.ReplayFolder);
        App.Quit();
        Assert.Equal(MatchReplayRecorder.ToJson(MatchReplayRecorder.Read(file)), Unpacked(file));
    }

    [Fact]
    public void Only_the_fifty_newest_files_stay()
    {
        Directory.CreateDirectory(MatchReplayRecorder.ReplayFolder);
        for (var i = 0; i < 50; i++)
        {
            var old = Path.Combine(MatchReplayRecorder.ReplayFolder, $"{i}.replay.gz");
            File.WriteAllText(old, "");
            // The files lie one day apart, so file 0 is the oldest. Save brings the count to 51
            // and must drop just that one.
            File.SetLastWriteTimeUtc(old, new DateTime(2020, 1, 1).AddDays(i));
        }
        Recorder.Save("new");
        var left = Directory.GetFiles(MatchReplayRecorder.ReplayFolder).Select(Path.GetFileName).ToList();
        Assert.Equal(50, left.Count);
        Assert.Contains("new.replay.gz", left);
        Assert.DoesNotContain("0.replay.gz", left);
    }

    [Theory]
    [InlineData("")]
    [InlineData("../settings")]
    [InlineData("a\\b")]
    public void A_name_leads_to_no_other_folder(string name)
    {
        Assert.Equal("", Recorder.Save(name));
        Assert.Contains(Log.Lines, line => line.Text.Contains("Identificador no válido."));
        Assert.Equal("Archivo de repetición no válido.", Assert.Throws<InvalidDataException>(() => MatchReplayRecorder.Read(name)).Message);
    }

    /// <summary>
    /// An empty object gets as far as the catalogue comparison; null and plain text already fail as
    /// a format.
    /// </summary>
    [Theory]
    [InlineData("{}", "El catálogo de esta repetición es distinto al instalado.")]
    [InlineData("null", "Formato de repetición no válido.")]
    [InlineData("hola", "Formato de repetición no válido.")]
    public void What_is_no_replay_is_refused(string json, string reason) =>
        Assert.Equal(reason, Assert.Throws<InvalidDataException>(() => MatchReplayRecorder.Import(json)).Message);

    [Fact]
    public void A_file_that_swells_is_given_up()
    {
        Directory.CreateDirectory(MatchReplayRecorder.ReplayFolder);
        // Zeros pack very small, so these 65 MiB are a small file on disk and show their size only
        // while being unpacked.
        using (var file = new GZipStream(File.Create(Path.Combine(MatchReplayRecorder.ReplayFolder, "big")), CompressionLevel.Fastest))
            for (var i = 0; i < 65; i++) file.Write(new byte[1 << 20]);
        Assert.Equal("Repetición demasiado grande.", Assert.Throws<InvalidDataException>(() => MatchReplayRecorder.Read("big")).Message);
    }

    [Fact]
    public void A_match_without_a_record_of_its_draws_is_not_saved()
    {
        ((DiceRandom)table.State.Rng).TranscriptComplete = false;
        table.Local.Stage.Center!.DamageTaken = 10;
        Assert.Equal("", Recorder.Save("x"));
    }

    static string Unpacked(string file)
    {
        using var packed = new GZipStream(File.OpenRead(Path.Combine(MatchReplayRecorder.ReplayFolder, file)), CompressionMode.Decompress);
        return new StreamReader(packed).ReadToEnd();
    }
}
