/*
 * Serves a theme catalog and its packs over HTTP from memory, with ways to misdescribe, slow down
 * or cut short what it sends. Offer and Retire change the list and publish the catalog anew, while
 * Answer takes requests in the background until Dispose closes the listener. Both sides use the
 * dictionary of files, so access to it is locked. Requests are answered one after another, so a
 * resting download holds up the next.
 */
using System.IO.Compression;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text.Json;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Client.Online;

/// <summary>Offers themes on this machine.</summary>
sealed class ThemeServer : IDisposable
{
    readonly HttpListener listener = new();
    readonly Dictionary<string, byte[]> files = [];
    readonly List<object> offers = [];

    public ThemeServer()
    {
        // HttpListener needs a definite port. Port 0 makes the system pick a free one, which is
        // released again before the listener takes it.
        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        Address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/";
        free.Stop();
        listener.Prefixes.Add(Address);
        listener.Start();
        _ = Answer();
    }

    public string Address { get; }

    /// <summary>How many bytes it sends of each file without saying how many there are; none when it says so and sends all.</summary>
    public int? Unmeasured { get; set; }

    /// <summary>How long it rests after each eighth of a theme; it doesn't as a rule.</summary>
    public TimeSpan? Rest { get; set; }

    /// <summary>How many questions it has heard.</summary>
    public int Heard { get; private set; }

    /// <summary>A theme with a card frame, and whatever else it is given.</summary>
    public static byte[] Pack(params (string Name, byte[] Content)[] more)
    {
        var whole = new MemoryStream();
        // The zip's directory is written when the archive is disposed, so that must happen before
        // ToArray.
        using (var archive = new ZipArchive(whole, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, content) in more.Prepend(("card_outline.png", Texture.White.ToPng())))
            {
                using var entry = archive.CreateEntry(name).Open();
                entry.Write(content);
            }
        return whole.ToArray();
    }

    /// <summary>
    /// The digest and size are computed from the pack unless given, so a test can make the catalog
    /// contradict the file.
    /// </summary>
    public void Offer(string key, byte[] pack, string? sha256 = null, long? bytes = null)
    {
        lock (files) files[$"/{ThemePacks.Platform}/{key}.bundle"] = pack;
        offers.Add(new { key, file = key + ".bundle", sha256 = sha256 ?? Convert.ToHexString(SHA256.HashData(pack)), bytes = bytes ?? pack.Length });
        Publish();
    }

    /// <summary>
    /// Empties the catalog only; the packs can still be fetched by their paths.
    /// </summary>
    public void Retire()
    {
        offers.Clear();
        Publish();
    }

    public void Dispose() => listener.Close();

    void Publish()
    {
        lock (files) files[$"/{ThemePacks.Platform}/catalog.json"] = JsonSerializer.SerializeToUtf8Bytes(new { schema = 1, platform = ThemePacks.Platform, themes = offers });
    }

    async Task Answer()
    {
        while (listener.IsListening)
        {
            HttpListenerContext question;
            try
            {
                question = await listener.GetContextAsync();
            }
            catch (Exception closed) when (closed is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            // Counts requests for unknown paths too.
            Heard++;
            byte[]? file;
            lock (files) file = files.GetValueOrDefault(question.Request.Url!.AbsolutePath);
            question.Response.StatusCode = file is null ? 404 : 200;
            if (Unmeasured is { } count && file is not null)
            {
                // Chunked sending leaves out the length. This applies to the catalog as well, and
                // the count must not exceed the file's length.
                question.Response.SendChunked = true;
                question.Response.OutputStream.Write(file.AsSpan(0, count));
                question.Response.Close();
            }
            else if (Rest is { } pause && question.Request.Url.AbsolutePath.EndsWith(".bundle"))
            {
                question.Response.ContentLength64 = file!.Length;
                // For 200 bytes the pieces are 200 / 8 + 1 = 26 long: seven full ones and one of
                // 18.
                foreach (var piece in file.Chunk(file.Length / 8 + 1))
                {
                    await question.Response.OutputStream.WriteAsync(piece);
                    await Task.Delay(pause);
                }
                question.Response.Close();
            }
            else question.Response.Close(file ?? [], willBlock: true);
        }
    }
}
