/*
 * Sends single requests to the service at one address and turns the answers into the game's own
 * types. Account calls go through Ask, on which SignUp and Matches build; rooms and plain pages
 * use the same HttpClient, while Open makes a separate WebSocket for each line.
 */
using System.Net.Http.Json;
using System.Net.WebSockets;
using System.Text.Json.Nodes;
using VeskaTCG.Online;

namespace VeskaTcg.Tests.Backend;

/// <summary>Talks to the service without a game in between: as fast, and as falsely, as it likes.</summary>
sealed class Wire(string address) : IDisposable
{
    /// <summary>
    /// The hash in StorageTests' account files has to match this, or the login there fails.
    /// </summary>
    public const string Password = "correct horse";

    readonly HttpClient web = new(new SocketsHttpHandler { UseProxy = false });

    /// <param name="from">The address that a server in front would name.</param>
    public async Task<AccountClient.Reply> Ask(string action, object question, string? from = null)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, $"{address}/v1/account/{action}") { Content = JsonContent.Create(question) };
        if (from is not null) request.Headers.Add("X-Forwarded-For", from);
        using var answer = await web.SendAsync(request);
        // A refusal comes as a reply with a reason; a failing HTTP status throws
        // HttpRequestException instead.
        return (await answer.EnsureSuccessStatusCode().Content.ReadFromJsonAsync<AccountClient.Reply>())!;
    }

    public async Task<AccountStore.Entry> SignUp(string name, string? from = null) => AccountClient.ToEntry(await Ask("register", new { name, password = Password }, from))!;

    public async Task<List<ProfileStats.Record?>> Matches(AccountStore.Entry player) => (await Ask("matches", new { token = player.Token })).matches!;

    /// <summary>The new room's code, or why there is none.</summary>
    public async Task<string> CreateRoom(object who)
    {
        // The status isn't checked, so that a refusal's reason can be read whatever status it has.
        using var answer = await web.PostAsJsonAsync(address + "/v1/room/create", who);
        var reply = (await answer.Content.ReadFromJsonAsync<JsonObject>())!;
        return (string)(reply["room"] ?? reply["reason"])!;
    }

    public Task<string> Get(string path) => web.GetStringAsync(address + path);

    public async Task<LineSocket> Open(string path)
    {
        var socket = new ClientWebSocket { Options = { Proxy = null } };
        // http becomes ws, and https becomes wss.
        await socket.ConnectAsync(new(address.Replace("http", "ws") + path), default);
        // The caller has to dispose the line; Dispose here ends only the HttpClient.
        return new(socket);
    }

    public void Dispose() => web.Dispose();
}
