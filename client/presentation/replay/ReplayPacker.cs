using System.IO.Compression;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>Chains and packs the frames of a recording on another thread, so that a match doesn't freeze at its end.</summary>
sealed class ReplayPacker(MatchReplay replay)
{
    const string FramesBegin = "\"Frames\":[";

    public static readonly JsonSerializerOptions Json = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly MemoryStream packed = new();
    GZipStream? gzip;
    Task work = Task.CompletedTask;
    string previous = "";

    /// <summary>Bytes before packing.</summary>
    public long Size { get; private set; }

    /// <summary>The frame is complete and will not change any more.</summary>
    public void Add(ReplayFrame frame) => work = work.ContinueWith(before =>
    {
        before.GetAwaiter().GetResult();
        frame.Previous = previous;
        frame.Hash = previous = frame.ComputeHash();
        if (gzip is null)
        {
            gzip = new(packed, CompressionLevel.Optimal);
            Write(Encoding.UTF8.GetBytes(Shell().Begin));
        }
        else Write(","u8);
        Write(JsonSerializer.SerializeToUtf8Bytes(frame, Json));
    }, TaskScheduler.Default);

    /// <summary>Waits until every frame has its hash.</summary>
    public void CatchUp() => work.GetAwaiter().GetResult();

    /// <summary>The whole replay as its file holds it, once it is sealed.</summary>
    public byte[] Finish()
    {
        CatchUp();
        Write(Encoding.UTF8.GetBytes(Shell().End));
        gzip!.Dispose();
        return packed.ToArray();
    }

    /// <summary>What stands before and after the frames.</summary>
    (string Begin, string End) Shell()
    {
        var empty = JsonSerializer.Serialize(new MatchReplay
        {
            Version = replay.Version,
            Engine = replay.Engine,
            Catalog = replay.Catalog,
            Created = replay.Created,
            Configuration = replay.Configuration,
            Random = replay.Random,
            Digest = replay.Digest,
        }, Json);
        var cut = empty.IndexOf(FramesBegin, StringComparison.Ordinal) + FramesBegin.Length;
        return (empty[..cut], empty[cut..]);
    }

    void Write(ReadOnlySpan<byte> json)
    {
        Size += json.Length;
        gzip!.Write(json);
    }
}
