using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Localization;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Plays a recorded match back, moment by moment and from every side.</summary>
public sealed partial class MatchReplayView : Component
{
    const float ShortestWait = 0.15f;
    const float LongestWait = 3;
    const float SlowestSpeed = 0.5f;
    const float FastestSpeed = 4;
    const int Spectator = 2;

    MatchReplay replay = null!;
    ReplayCursor cursor = null!;
    bool playing;
    float speed = 1;
    float elapsed;

    /// <summary>Whose view of the match is shown.</summary>
    int selected;

    string PrivateFile => Path.Combine(App.Folders.Data, "replay-private.json");

    /// <summary>Opens the viewer over everything in a node.</summary>
    /// <exception cref="InvalidDataException">The replay can't be watched with the installed cards; the message says why.</exception>
    public static MatchReplayView Open(Node parent, MatchReplay replay)
    {
        if (replay.Validate(MatchReplayRecorder.CatalogHash) is { Length: > 0 } problem) throw new InvalidDataException(problem);
        var view = new Node("MatchReplay", parent).Stretch().Add<MatchReplayView>();
        view.Build(replay);
        return view;
    }

    public void Close() => Node.Destroy();

    /// <summary>Why a replay can't be watched, for the player.</summary>
    public static string Reason(Exception failure) =>
        failure is FileNotFoundException or DirectoryNotFoundException ? Loc.T("replay.gone") : ChoiceText.Show(failure.Message);

    protected override void OnUpdate()
    {
        if (!playing) return;
        elapsed += Clock.UnscaledDelta * speed;
        var next = cursor.Index + 1;
        if (next == replay.Frames.Count)
        {
            playing = false;
            return;
        }
        if (elapsed < Math.Clamp(replay.Frames[next].Seconds - cursor.Current.Seconds, ShortestWait, LongestWait)) return;
        elapsed = 0;
        cursor.Seek(next);
        Render();
    }

    void TogglePlaying() => (elapsed, playing) = (0, !playing);

    void Seek(int index)
    {
        playing = false;
        cursor.Seek(index);
        Render();
    }

    void Turn(int direction)
    {
        playing = false;
        cursor.Turn(direction);
        Render();
    }

    void ChangeSpeed()
    {
        speed = speed >= FastestSpeed ? SlowestSpeed : speed * 2;
        Render();
    }

    void ChangePerspective()
    {
        selected = (selected + 1) % replay.Frames[0].Views.Count;
        Render();
    }

    /// <summary>For friends: what a spectator would have seen, and nothing of either hand.</summary>
    void Share() => WebBrowserBridge.Copy(MatchReplayRecorder.ToJson(replay.Redacted()));

    void ExportPrivate()
    {
        try
        {
            var json = MatchReplayRecorder.ToJson(replay, indented: true);
            if (!WebBrowserBridge.InBrowser) SafeFile.Write(PrivateFile, json);
            WebBrowserBridge.Copy(WebBrowserBridge.InBrowser ? json : PrivateFile);
            title.Text = Loc.T("replay.exported");
        }
        catch (Exception failure)
        {
            title.Text = Loc.T("replay.export_failed", failure.Message);
        }
    }

    void Import()
    {
        try
        {
            Open(Node.Parent!, MatchReplayRecorder.Import(App.Clipboard.Text));
            Node.Destroy();
        }
        catch (Exception failure)
        {
            title.Text = Reason(failure);
        }
    }
}
