extern alias service;

using System.Net;
using System.Net.Http.Json;
using System.Text;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;
using service::VeskaTcg.Backend;
using VeskaTcg.Platform;
using VeskaTcg.Tests.Client;
using VeskaTCG.Decks;
using VeskaTCG.Localization;
using VeskaTCG.Menu;
using VeskaTCG.Online;
using static VeskaTcg.Tests.Backend.RunningService;

namespace VeskaTcg.Tests.Backend;

public sealed class AccountTests : IDisposable
{
    readonly RunningService service = new();

    public void Dispose() => service.Dispose();

    [Fact]
    public void An_account_outlives_the_service_and_nothing_secret_is_written_down()
    {
        var ann = service.SignUp("Ann");
        Assert.Matches("^Ann#[0-9]{4}$", ann.Tag);
        Assert.True(Ask<AccountClient.Reply>(done => AccountClient.SaveProfile(ann.Token, "AMRISEL", "qBP01-001.5", "none", done)).ok);
        service.Restart();
        Assert.Equal("AMRISEL", Ask<AccountClient.Reply>(done => AccountClient.Me(ann.Token, done)).profile!.oshi);

        var again = AccountClient.ToEntry(Ask<AccountClient.Reply>(done => AccountClient.Login(ann.Tag.ToLowerInvariant(), "correct horse", done)))!;
        Assert.Equal((ann.Id, "none"), (again.Id, again.Frame));
        Assert.Contains("AMRISEL", service.Stored());
        Assert.DoesNotMatch($"correct horse|{ann.Token}|{again.Token}", service.Stored());

        Assert.True(Ask<AccountClient.Reply>(done => AccountClient.Logout(ann.Token, done)).ok);
        Assert.Equal("no_session", Ask<AccountClient.Reply>(done => AccountClient.Me(ann.Token, done)).reason);
        Assert.True(Ask<AccountClient.Reply>(done => AccountClient.Me(again.Token, done)).ok);
    }

    [Fact]
    public void A_match_that_ends_with_the_program_is_told_all_the_same()
    {
        AccountStore.Remember(service.SignUp("Ann"));
        new Node("Accounts").Add<AccountOverlay>();
        Scenes.Add(MenuSceneNames.Board, static () => { });
        Scenes.Load(MenuSceneNames.Board);
        App.Step();
        Leaving.Boot();
        var deck = DeckRecipes.All[0].Build();
        MatchHistory.Begin(deck, deck, null, online: false);
        App.Quit();
        // No frame follows.
        Assert.Contains(deck.Name!, service.Stored());
    }

    [Theory]
    [InlineData("นิดา")]
    [InlineData("मीरा")]
    public void A_name_may_have_vowel_signs(string name) => Assert.StartsWith(name, service.SignUp(name).Tag);

    [Theory]
    [InlineData("", "correct horse", "bad_name")]
    [InlineData("A#1", "correct horse", "bad_name")]
    [InlineData("ThisNameIsTooLong", "correct horse", "bad_name")]
    [InlineData("Ann", "short", "bad_password")]
    public void Some_accounts_are_refused(string name, string password, string reason) =>
        Assert.Equal(reason, Ask<AccountClient.Reply>(done => AccountClient.Register(name, password, done)).reason);

    [Fact]
    public void Whoever_guesses_passwords_has_to_wait_even_with_the_right_one()
    {
        var ann = service.SignUp("Ann");
        AccountClient.Reply Login(string tag, string password) => Ask<AccountClient.Reply>(done => AccountClient.Login(tag, password, done));
        Assert.Equal("need_tag", Login("Ann", "correct horse").reason);
        Assert.Equal("bad_login", Login("Nobody#0001", "correct horse").reason);
        for (var i = 0; i < 9; i++) Assert.Equal("bad_login", Login(ann.Tag, "guess " + i).reason);
        var refused = Login(ann.Tag, "correct horse");
        Assert.Equal(("too_many_attempts", null), (refused.reason, refused.token));
        Assert.InRange(refused.retry_after, 1, 601);
    }

    [Fact]
    public async Task Guesses_made_all_at_once_are_counted_one_by_one()
    {
        using var slow = new RunningService(static settings => settings with { HashRounds = 200_000 });
        using var web = new HttpClient();
        var replies = await Task.WhenAll(Enumerable.Range(0, 30).Select(async _ =>
            await (await web.PostAsJsonAsync(slow.Address + "/v1/account/login", new { name = "Ann#0001", password = "guess" })).Content.ReadFromJsonAsync<AccountClient.Reply>()));
        Assert.Equal((10, 20), (replies.Count(reply => reply!.reason == "bad_login"), replies.Count(reply => reply!.reason == "too_many_attempts")));
    }

    [Fact]
    public async Task Right_passwords_are_limited_too_for_each_address_that_the_server_in_front_names()
    {
        var login = new { name = service.SignUp("Ann").Tag, password = Wire.Password };
        for (var i = 0; i < 60; i++) Assert.True((await service.Wire.Ask("login", login, from: "203.0.113.1")).ok);
        Assert.Equal("too_many_attempts", (await service.Wire.Ask("login", login, from: "203.0.113.1")).reason);
        Assert.True((await service.Wire.Ask("login", login, from: "203.0.113.2")).ok);
    }

    [Fact]
    public void A_sign_in_that_is_ended_from_elsewhere_is_asked_for_again_while_the_game_runs()
    {
        var ann = service.SignUp("Ann");
        AccountStore.Remember(ann);
        Loc.Use(Lang.En, remember: true);
        MenuScenes.AddAll();
        Scenes.Load(MenuSceneNames.Main);
        var overlay = new Node("Accounts").Add<AccountOverlay>();
        Scenes.Keep(overlay.Node);
        Frames.Until(() => overlay.Node.Child("Chip")!.Active);
        for (var i = 0; i < 10; i++) Assert.True(Ask<AccountClient.Reply>(done => AccountClient.Login(ann.Tag, "correct horse", done)).ok);

        // Any question tells.
        Ask<AccountClient.Reply>(done => AccountClient.RoomInvites(ann.Token, done));
        Frames.Until(() => AccountStore.Current is null);
        Assert.Equal(ann.Tag, overlay.Node.Child("AccountPanel")!.Find("Name")!.Get<TextField>()!.Text);
    }

    [Fact]
    public async Task A_line_with_a_whole_network_of_addresses_counts_as_one()
    {
        var ann = service.SignUp("Ann");
        Task<AccountClient.Reply> Login(string password, string from) => service.Wire.Ask("login", new { name = ann.Tag, password }, from);
        for (var i = 0; i < 10; i++) Assert.Equal("bad_login", (await Login("guess", $"2001:db8:0:{i}::1")).reason);
        Assert.Equal("too_many_attempts", (await Login(Wire.Password, "2001:db8:0:ff::1")).reason);
        Assert.True((await Login(Wire.Password, "2001:db8:0:100::1")).ok);
    }

    [Theory]
    [InlineData("10.0.0.5", "203.0.113.1")]
    [InlineData("::ffff:10.1.2.3", "203.0.113.1")]
    [InlineData("10.0.0.6", "10.0.0.6")]
    public void Only_a_named_proxy_is_believed_about_who_asks(string sender, string asker)
    {
        var call = new DefaultHttpContext { Connection = { RemoteIpAddress = IPAddress.Parse(sender) }, Request = { Headers = { ["X-Forwarded-For"] = "198.51.100.9, 203.0.113.1" } } };
        var options = Service.Forwarding(Settings.Read(["--proxy", "10.0.0.5", "--proxy", "10.1.0.0/16"]));
        new ForwardedHeadersMiddleware(_ => Task.CompletedTask, NullLoggerFactory.Instance, Options.Create(options)).ApplyForwarders(call);
        Assert.Equal(asker, call.Connection.RemoteIpAddress.ToString());
    }

    [Theory]
    [InlineData("/v1/feedback", """{"token":"TOKEN","token":"TOKEN"}""")]
    [InlineData("/v1/error", """{"token":"TOKEN","inner":{"a":1,"a":2}}""")]
    [InlineData("/v1/error", """{"token":"TOKEN","note":"\ud800"}""")]
    [InlineData("/v1/feedback", """{"token":"\ud800"}""")]
    [InlineData("/v1/account/match", """{"token":"TOKEN","match":null}""")]
    public async Task A_malformed_question_is_the_askers_fault(string path, string json)
    {
        using var web = new HttpClient();
        var answer = await web.PostAsync(service.Address + path, new StringContent(json.Replace("TOKEN", service.SignUp("Ann").Token), Encoding.UTF8, "application/json"));
        Assert.Equal(HttpStatusCode.BadRequest, answer.StatusCode);
    }

    [Fact]
    public async Task Matches_against_the_computer_push_no_online_match_out()
    {
        using var quick = new RunningService(static settings => settings with { BotsAfter = TimeSpan.FromMilliseconds(1) });
        var ann = quick.SignUp("Ann");
        using var search = await quick.Wire.Open($"/v1/match/queue?token={ann.Token}");
        await quick.Wire.Ask("match", new { token = ann.Token, match = new { localId = "bot", online = true }, botTicket = (await search.Hear("@bot")).Split('|')[3] });
        foreach (var number in Enumerable.Range(1, 205).Append(205)) await quick.Wire.Ask("match", new { token = ann.Token, match = new { localId = "m" + number } });

        Assert.Equal(Enumerable.Range(6, 200).Reverse().Select(number => "m" + number).Append("bot"), (await quick.Wire.Matches(ann)).Select(match => match!.localId));
        Assert.Contains((await quick.Wire.Ask("card", new { token = ann.Token, tag = ann.Tag })).matches!, match => match!.online);
    }

    [Theory]
    [InlineData(null, "left")]
    [InlineData(MatchHistory.Win, "win")]
    public async Task A_match_against_a_bot_is_told_also_when_the_game_is_killed_before_that(string? result, string stored)
    {
        using var quick = new RunningService(static settings => settings with { BotsAfter = TimeSpan.FromMilliseconds(1) });
        var ann = quick.SignUp("Ann");
        using var search = await quick.Wire.Open($"/v1/match/queue?token={ann.Token}");
        var ticket = (await search.Hear("@bot")).Split('|')[3];
        var machine = new Services();
        Begin();
        AccountStore.Remember(ann);
        Play(ticket);
        if (result is not null) MatchHistory.Finish(result);

        // What somebody else plays on this device takes nothing from her.
        AccountStore.Remember(new() { Id = ann.Id + 1, Name = "Bob", Token = "ended" });
        Play("another");
        QueueBots.End();
        Begin();
        AccountStore.Remember(ann);
        Frames.Until(() => BotResult.Of(AccountStore.Current!) is null);
        var match = await quick.Wire.Stored(ann);
        Assert.Equal((stored, true, "Stars", "Ergunta"), (match.result, match.online, match.deck, match.opponent));

        void Begin()
        {
            App.Begin(machine);
            AccountStore.Reload();
            GateConfig.BaseUrl = quick.Address;
            AccountOverlay.Boot();
        }

        static void Play(string ticket)
        {
            QueueBots.Begin(QueueBots.All[0], "Ergunta#0001", ticket);
            MatchHistory.Begin(new() { Name = "Stars" }, new() { Name = "Moons" }, "Ergunta", online: true);
        }
    }

    [Fact]
    public async Task A_friendship_is_refused_taken_back_accepted_and_ended_for_both()
    {
        var (ann, bob) = (service.SignUp("Ann"), service.SignUp("Bob"));
        (AccountStore.Entry By, string Action, bool Accept, string Ann, string Bob)[] steps =
        [
            (ann, "friend_request", false, "asks", "asked"), (bob, "friend_answer", false, "", ""),
            (ann, "friend_request", false, "asks", "asked"), (ann, "friend_remove", false, "", ""),
            (bob, "friend_request", false, "asked", "asks"), (ann, "friend_answer", true, "friend", "friend"), (bob, "friend_remove", false, "", ""),
        ];
        foreach (var step in steps)
        {
            Assert.True((await service.Wire.Ask(step.Action, new { token = step.By.Token, tag = (step.By == ann ? bob : ann).Tag, accept = step.Accept })).ok);
            Assert.Equal((step.Ann, step.Bob), (await Standing(ann), await Standing(bob)));
        }

        async Task<string> Standing(AccountStore.Entry player)
        {
            var lists = await service.Wire.Ask("friends", new { token = player.Token });
            return (lists.friends is [_] ? "friend" : "") + (lists.sent is [_] ? "asks" : "") + (lists.received is [_] ? "asked" : "");
        }
    }

    [Fact]
    public void Friends_find_each_other_and_invite_each_other_to_a_room()
    {
        var (ann, bob, eve) = (service.SignUp("Ann"), service.SignUp("Bob"), service.SignUp("Eve"));
        string Request(AccountStore.Entry from, string tag)
        {
            var reply = Ask<AccountClient.Reply>(done => AccountClient.FriendRequest(from.Token, tag, done));
            return reply.reason ?? reply.state ?? "sent";
        }
        Assert.Equal(["self", "not_found", "sent", "already_sent", "friends", "already_friends"],
        [
            Request(ann, ann.Tag), Request(ann, "Bob"), Request(ann, bob.Tag), Request(ann, bob.Tag), Request(bob, ann.Tag), Request(bob, ann.Tag),
        ]);
        Assert.Equal("Bob", Assert.Single(Ask<AccountClient.Reply>(done => AccountClient.Friends(ann.Token, done)).friends!)!.name);

        AccountStore.Remember(ann);
        var room = Ask<string>(done => RoomClient.Create("", (code, _) => done(code!)));
        bool Invite(AccountStore.Entry from, AccountStore.Entry to) => Ask<AccountClient.Reply>(done => AccountClient.RoomInvite(from.Token, to.Tag, room, done)).ok;
        Assert.Equal((true, false, false), (Invite(ann, bob), Invite(ann, eve), Invite(bob, ann)));
        var invitation = Ask<AccountClient.Reply>(done => AccountClient.RoomInvites(bob.Token, done)).invites!.Single()!;
        Assert.Equal((room, ann.Name), (invitation.room, invitation.name));

        // It lasts while there is a seat.
        int Invitations() => Ask<AccountClient.Reply>(done => AccountClient.RoomInvites(bob.Token, done)).invites!.Count;
        AccountStore.Remember(eve);
        var guest = RoomClient.Join(room, host: false, "");
        Frames.Until(() => Invitations() == 0);
        guest.Close();
        Frames.Until(() => Invitations() == 1);
        Ask<AccountClient.Reply>(done => AccountClient.RoomInviteAnswer(bob.Token, ann.Tag, done));
        Assert.Equal(0, Invitations());
    }

    [Fact]
    public void A_testers_report_is_kept_without_what_would_let_somebody_in()
    {
        var ann = service.SignUp("Ann");
        Reply Report(string token) => Ask<Reply>(done => ServiceRequest.Post("/v1/feedback",
            new { code = "", token, machine = "m", reportId = "r1", note = "Broken" }, seconds: 5, answer => done(answer.Read<Reply>()!)));
        Assert.Equal((false, "no_session"), (Report("").ok, Report("").reason));
        var reply = Report(ann.Token!);
        Assert.Equal((true, true, "r1"), (reply.ok, reply.persisted, reply.reportId));
        var kept = service.Read("feedback.jsonl");
        Assert.Contains("Broken", kept);
        Assert.DoesNotContain(ann.Token!, kept);
    }

    [Fact]
    public void A_testers_code_counts_only_if_it_was_given_to_somebody()
    {
        service.Write("testers.txt", "Star-1\n");
        GateResult Check(string code) => Ask<GateResult>(done => GateClient.Check(code, done));
        Assert.Equal((GateOutcome.Allowed, true), (Check("STAR-1").Outcome, Check("STAR-1").Tester));
        Assert.Equal((GateOutcome.Blocked, "unknown_code"), (Check("STAR-2").Outcome, Check("STAR-2").Reason));
        Assert.False(Check("").Tester);
        GateConfig.BaseUrl = "";
        Assert.Equal(GateOutcome.Unreachable, Check("STAR-1").Outcome);
    }

    [Fact]
    public async Task A_testers_code_can_be_guessed_nowhere()
    {
        service.Write("testers.txt", "STAR-1\n");
        using var web = new HttpClient();
        for (var i = 0; i < 10; i++) await web.PostAsJsonAsync(service.Address + "/v1/room/create", new { code = "GUESS-" + i, machine = "m" });
        Assert.Equal("too_many_attempts", Ask<GateResult>(done => GateClient.Check("STAR-1", done)).Reason);
    }

    sealed class Reply
    {
        public bool ok { get; set; }
        public bool persisted { get; set; }
        public string? reason { get; set; }
        public string? reportId { get; set; }
    }
}
