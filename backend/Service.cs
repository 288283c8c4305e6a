using System.Net.Sockets;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.AspNetCore.Mvc;
using VeskaTcg.Backend.Accounts;
using VeskaTcg.Backend.Rooms;
using VeskaTcg.Backend.Storage;
using VeskaTCG.Online;

namespace VeskaTcg.Backend;

/// <summary>The online service: everything that a player's game may ask it.</summary>
public static class Service
{
    const int LongestQuestion = 128 * 1024;
    const int MostReports = 300;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    public static WebApplication Build(Settings settings)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.WebHost.UseUrls(settings.Url);
        builder.WebHost.ConfigureKestrel(server => server.Limits.MaxRequestBodySize = LongestQuestion);
        // Addresses carry sign-in tokens; they belong in no log.
        builder.Logging.AddFilter("Microsoft", LogLevel.Warning);
        builder.Services.ConfigureHttpJsonOptions(json => (json.SerializerOptions.PropertyNamingPolicy, json.SerializerOptions.RespectNullableAnnotations) = (null, true));
        builder.Services.ConfigureHttpJsonOptions(json => json.SerializerOptions.Converters.Add(new ReportReader()));
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = Patience);
        builder.Services.AddSingleton(_ => new Database(settings));

        var app = builder.Build();
        var database = app.Services.GetRequiredService<Database>();
        AccountFiles.TakeOver(settings, database);
        var (accounts, histories) = (new AccountBook(database), new Histories(database));
        var testers = new TesterCodes(settings);
        var rooms = new RoomHall(settings, histories);
        var queue = new MatchQueue(settings, rooms, accounts);
        var actions = new AccountActions(new(settings, accounts), accounts, histories, new(database), rooms);
        var limits = new RateLimits();
        var (reports, reportLimits) = (new Reports(settings), new RateLimits(MostReports));
        app.Lifetime.ApplicationStopping.Register(rooms.Stop);
        app.Lifetime.ApplicationStopping.Register(queue.Stop);
        app.UseForwardedHeaders(Forwarding(settings));
        app.UseWebSockets(new() { KeepAliveInterval = settings.KeepAlive, KeepAliveTimeout = settings.KeepAlive });

        app.MapPost("/v1/account/{action}", (string action, [FromBody] AccountClient.Body question, HttpContext call) => actions.Answer(action, question, AddressOf(call)));
        app.MapPost("/v1/presence", () => Results.Json(new { ok = true }));
        app.MapPost("/v1/check", ([FromBody] Question question, HttpContext call) =>
        {
            if (string.IsNullOrWhiteSpace(question.code)) return Results.Json(new { ok = true, openGate = true });
            return IsTester(question.code, call) switch
            {
                true => Results.Json(new { ok = true, openGate = true, tester = true }),
                false => Refuse("unknown_code"),
                null => Refuse("too_many_attempts"),
            };
        });
        app.MapPost("/v1/feedback", ([FromBody] JsonObject report, HttpContext call) =>
        {
            if (Identify(WhoSent(report), call) is not { } player) return Results.Json(new { ok = false, reason = "no_session" }, statusCode: StatusCodes.Status401Unauthorized);
            if (!reportLimits.Take(player.Key)) return Results.Json(new { ok = false, reason = "too_many", retry_after = reportLimits.RetryAfter(player.Key) });
            return reports.Keep("feedback.jsonl", report, player) is { } receivedAt
                ? Results.Json(new { ok = true, persisted = true, reportId = Text(report, "reportId"), receivedAt })
                : Refuse("full");
        });
        app.MapPost("/v1/error", ([FromBody] JsonObject report, HttpContext call) =>
        {
            if (Identify(WhoSent(report), call) is not { } player) return Refuse("no_session");
            if (!reportLimits.Take("error " + player.Key)) return Refuse("too_many");
            return reports.Keep("errors.jsonl", report, player) is null ? Refuse("full") : Results.Json(new { ok = true });
        });
        app.MapPost("/v1/decksite", ([FromBody] Question question) => accounts.ByToken(question.token) is null ? Refuse("no_session")
            : new DeckSite(settings).Find(question.code) is { } deck ? Results.Json(new { ok = true, deck }) : Refuse("not_found"));
        app.MapGet("/v1/manifest", () => File(settings, "manifest.json") ?? Results.Json(new { latest = "", announcement = "" }));
        app.MapGet("/v1/public/progress", () => File(settings, Shipped.Progress) ?? Shipped.Answer(Shipped.Progress));
        app.MapGet("/v1/meta", () => File(settings, Shipped.Meta) ?? Shipped.Answer(Shipped.Meta));

        app.MapPost("/v1/room/create", ([FromBody] Question question, HttpContext call) =>
        {
            if (Identify(question, call) is not { } player) return Refuse("no_session");
            if (!rooms.HasSeatFor(player)) return Refuse("too_many_rooms");
            if (!limits.Take("room " + player.Key)) return Refuse("too_many_attempts");
            return rooms.Open(player) is { } room ? Results.Json(new { ok = true, room = room.Code }) : Refuse("busy");
        });
        app.MapGet("/v1/room/connect", async (HttpContext call, [AsParameters] Question question, string room, string role, int? resume) =>
        {
            if (!call.WebSockets.IsWebSocketRequest) return Results.BadRequest();
            using var socket = new LineSocket(await call.WebSockets.AcceptWebSocketAsync());
            var (found, heard) = (rooms.Find(room), Math.Max(0, resume ?? 0));
            if ((Returning(question, found) ?? Identify(question, call)) is not { } player) await Reject(socket, "no_session");
            else if (Refusal(player, room, found, heard, call) is { } reason) await Reject(socket, reason);
            else await found!.Sit(role == "host" ? 0 : 1, player, heard, socket, call.RequestAborted);
            return Results.Empty;
        });
        app.MapGet("/v1/match/queue", async (HttpContext call, [AsParameters] Question question) =>
        {
            if (!call.WebSockets.IsWebSocketRequest) return Results.BadRequest();
            using var socket = new LineSocket(await call.WebSockets.AcceptWebSocketAsync());
            if (Identify(question, call) is { } player) await queue.Wait(player, socket, call.RequestAborted);
            else await Reject(socket, "no_session");
            return Results.Empty;
        });
        ThemeShelf.AddTo(app, settings);
        return app;

        // Whoever plays online has an account, or is one of the testers.
        Visitor? Identify(Question question, HttpContext call) => accounts.ByToken(question.token) is { } account
            ? Visitor.With(account, question.token!, question.version)
            : question.machine is { Length: > 0 and <= 64 } && IsTester(question.code, call) == true
                ? Visitor.Tester(question.code, question.machine, question.version)
                : null;

        // What a player took the seat with was checked then, and stays good for it: neither a sign-in that has ended since,
        // nor what others at that address have guessed, ends a match.
        static Visitor? Returning(Question question, Room? room) => room?.Seated(question.token)
            ?? (Visitor.Tester(question.code, question.machine, question.version) is var tester && room?.Knows(tester.Key) == true ? tester : null);

        // Why somebody doesn't get as far as the room's door. Only a newcomer can be guessing.
        string? Refusal(Visitor player, string code, Room? room, int heard, HttpContext call)
        {
            if (room?.Knows(player.Key) == true) return null;
            // Has played in a room that is gone. Nobody else's answer tells one code from another.
            if (heard > 0) return rooms.HasLost(player.Key, code) ? "left" : "no_room";
            var guesses = "guess " + AddressOf(call);
            if (!limits.Take(guesses)) return "too_many_attempts";
            if (room is null) return "no_room";
            limits.Forgive(guesses);
            return rooms.HasSeatFor(player) ? null : "too_many_rooms";
        }

        // Wherever a code is asked for, guesses count together. Null is one too many.
        bool? IsTester(string? code, HttpContext call)
        {
            if (string.IsNullOrWhiteSpace(code)) return false;
            var guesses = "code " + AddressOf(call);
            if (!limits.Take(guesses)) return null;
            if (!testers.Knows(code)) return false;
            limits.Forgive(guesses);
            return true;
        }
    }

    /// <summary>The server in front tells who asks. Only one on this machine is believed, and those that the operator has named.</summary>
    internal static ForwardedHeadersOptions Forwarding(Settings settings)
    {
        var options = new ForwardedHeadersOptions { ForwardedHeaders = ForwardedHeaders.XForwardedFor };
        foreach (var proxy in settings.Proxies) options.KnownIPNetworks.Add(proxy);
        return options;
    }

    /// <summary>Who asks, as far as limits care. In the newer kind of address one line has a whole network, of which seven bytes are its own.</summary>
    static string AddressOf(HttpContext call) => call.Connection.RemoteIpAddress is not { } address ? ""
        : address is { AddressFamily: AddressFamily.InterNetworkV6, IsIPv4MappedToIPv6: false } ? Convert.ToHexString(address.GetAddressBytes().AsSpan(0, 7))
        : address.MapToIPv4().ToString();

    static Question WhoSent(JsonObject report) => new() { token = Text(report, "token"), code = Text(report, "code"), machine = Text(report, "machine") };

    static string? Text(JsonObject report, string field) => report[field] is JsonValue value && value.TryGetValue(out string? text) ? text : null;

    static IResult Refuse(string reason) => Results.Json(new { ok = false, reason });

    static async Task Reject(LineSocket socket, string reason)
    {
        await socket.Write("@error|" + reason, CancellationToken.None);
        await socket.Close(Patience);
        using var limit = new CancellationTokenSource(Patience);
        await socket.UntilClosed(limit.Token);
    }

    static IResult? File(Settings settings, string name)
    {
        var path = Path.GetFullPath(Path.Combine(settings.Data, name));
        return System.IO.File.Exists(path) ? Results.File(path, "application/json") : null;
    }

    /// <summary>What every question tells about who asks.</summary>
    public sealed class Question
    {
        public string? token { get; set; }
        public string? code { get; set; }
        public string? machine { get; set; }
        public string? version { get; set; }
    }
}
