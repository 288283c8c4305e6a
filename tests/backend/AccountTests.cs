using System.Net.Http.Json;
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
        Assert.All(service.FilesOfAccounts(), text => Assert.DoesNotMatch($"correct horse|{ann.Token}|{again.Token}", text));

        Assert.True(Ask<AccountClient.Reply>(done => AccountClient.Logout(ann.Token, done)).ok);
        Assert.Equal("no_session", Ask<AccountClient.Reply>(done => AccountClient.Me(ann.Token, done)).reason);
        Assert.True(Ask<AccountClient.Reply>(done => AccountClient.Me(again.Token, done)).ok);
    }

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
        Ask<AccountClient.Reply>(done => AccountClient.RoomInviteAnswer(bob.Token, ann.Tag, done));
        Assert.Empty(Ask<AccountClient.Reply>(done => AccountClient.RoomInvites(bob.Token, done)).invites!);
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
        service.Write("testers.txt", "STAR-1\n");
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
