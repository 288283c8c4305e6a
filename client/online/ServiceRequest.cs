using System.Collections;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>A question to the online service that holds up no frame.</summary>
static class ServiceRequest
{
    /// <summary>The reason for whatever has no answer.</summary>
    public const string Offline = "offline";

    const int LongestAnswer = 4 * 1024 * 1024;

    // Where the service is, the player has said; nobody sends the player's token elsewhere.
    static readonly HttpClient Web = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false })
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LongestAnswer,
    };

    static Task latest = Task.CompletedTask;

    /// <summary>Waits a moment for the last answer: before the program ends, it may be the only sign that something was said.</summary>
    public static void FinishLatest(TimeSpan patience) => latest.Wait(patience);

    public static IEnumerator Post(string path, object body, double seconds, Action<Answer> done) =>
        Ask(() => new(HttpMethod.Post, GateConfig.BaseUrl + path)
        {
            Content = new StringContent(JsonSerializer.Serialize(body), Encoding.UTF8, new MediaTypeHeaderValue("application/json")),
        }, seconds, done);

    public static IEnumerator Get(string path, double seconds, Action<Answer> done) =>
        Ask(() => new(HttpMethod.Get, GateConfig.BaseUrl + path), seconds, done);

    public static Task<string> GetText(string path, CancellationToken patience) => Web.GetStringAsync(GateConfig.BaseUrl + path, patience);

    static IEnumerator Ask(Func<HttpRequestMessage> question, double seconds, Action<Answer> done)
    {
        if (!GateConfig.HasService)
        {
            done(new(false, "", Offline));
            yield break;
        }
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(seconds));
        try
        {
            var answer = Send(question(), patience.Token);
            latest = answer;
            yield return answer;
            done(answer.Result);
        }
        finally
        {
            // Whoever has left meanwhile needs no answer any more.
            patience.Cancel();
        }
    }

    static async Task<Answer> Send(HttpRequestMessage question, CancellationToken patience)
    {
        using (question)
        {
            try
            {
                using var reply = await Web.SendAsync(question, patience).ConfigureAwait(false);
                var text = await reply.Content.ReadAsStringAsync(patience).ConfigureAwait(false);
                return new(reply.IsSuccessStatusCode, text, reply.IsSuccessStatusCode ? null : $"HTTP {(int)reply.StatusCode}", (int)reply.StatusCode);
            }
            catch (Exception failure) when (failure is HttpRequestException or OperationCanceledException or IOException or InvalidOperationException)
            {
                return new(false, "", failure is OperationCanceledException ? Offline : failure.Message);
            }
        }
    }

    /// <summary>What came back.</summary>
    /// <param name="Succeeded">The service has answered, and not with an error.</param>
    /// <param name="Error">Why not.</param>
    /// <param name="Status">The number that HTTP gives to the answer; 0 without one.</param>
    public sealed record Answer(bool Succeeded, string Text, string? Error, int Status = 0)
    {
        /// <summary>The answer as a record; none when it isn't one.</summary>
        public T? Read<T>() where T : class
        {
            if (string.IsNullOrWhiteSpace(Text)) return null;
            try
            {
                return JsonSerializer.Deserialize<T>(Text);
            }
            catch (JsonException damage)
            {
                Log.Warning("[Gate] respuesta ilegible: " + damage.Message);
                return null;
            }
        }
    }
}
