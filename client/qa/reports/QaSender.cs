/*
 * Carries the reports kept in QaOutbox to the online service from one endless routine. Create
 * makes a single node, kept through Scenes.Keep, and starting it sets Deliver going. On each pass
 * Deliver lets Watch look for changed credentials or a returned network, peeks the oldest report
 * that may go, and then idles, parks the report or waits for Send. Send hands the answer to Judge,
 * which turns it into a new state in QaOutbox. A report's own waiting time is stored with it,
 * while the pauses per kind live only in this component.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json.Serialization;
using VeskaTcg.Platform;
using VeskaTCG.Online;

namespace VeskaTCG.Qa;

/// <summary>Brings the reports to the online service, one after the other, for as long as the program runs.</summary>
public sealed class QaSender : Component
{
    const string Address = "/v1/feedback";
    const int AuthDelay = 60;
    const int LongestPause = 86400;
    const int UsualPause = 3600;
    const int LongestNetworkDelay = 30;
    const double Idle = 1;
    const double Between = 2;

    static QaSender? instance;

    bool network;

    /// <summary>With whose rights the reports go, as seen last.</summary>
    string? credentials;

    // Until then the service wants no more of a kind.
    double nextEffect;
    double nextBug;

    public static QaSender Create()
    {
        // While a sender lives, a second call must not start a second routine, or the same report
        // could go out twice. One that has been destroyed is replaced.
        if (instance.IsAlive()) return instance!;
        var node = new Node(nameof(QaSender));
        Scenes.Keep(node);
        return instance = node.Add<QaSender>();
    }

    protected override void OnStarted()
    {
        // Set before the routine runs, so the first Watch doesn't take an existing network for one
        // that has just come back.
        network = App.HasNetwork;
        App.FocusChanged += OnFocus;
        StartRoutine(Deliver());
    }

    /// <summary>
    /// FocusChanged outlives the component; without this, each new sender would add one more call
    /// of OnFocus.
    /// </summary>
    protected override void OnDestroyed() => App.FocusChanged -= OnFocus;

    static void OnFocus(bool gained)
    {
        if (gained) QaOutbox.WakeNetwork();
    }

    IEnumerator Deliver()
    {
        while (true)
        {
            // Writing takes a moment, which nobody but a tester should notice in a match.
            if (TesterAccess.Granted || QaMatch.State is null) QaFeedback.SavePlays();
            // Taken once for the whole pass, so that the credentials checked are the ones sent.
            // Watch runs before Peek because it may release waiting reports.
            var (code, account) = (GateConfig.TesterCode, AccountStore.Current);
            Watch(code, account);
            var report = QaOutbox.Peek(item => Clock.RealTime >= (item.Kind == QaReport.Bug ? nextBug : nextEffect));
            // Either a code or a token is enough to send. With neither, the report stays untouched
            // and is looked at again a second later.
            if (report is null || !network || !GateConfig.HasService || code.Length == 0 && string.IsNullOrEmpty(account?.Token))
            {
                yield return Wait.RealSeconds(Idle);
            }
            else if (report.OwnerAccountId != 0 && report.OwnerAccountId != account?.Id)
            {
                // What somebody has reported under one name is never sent under another.
                QaOutbox.Retry(report, "account_changed", AuthDelay, QaReport.WaitingAuth);
                // The parked report now rests, so the next pass can take another one without an
                // idle second.
                yield return null;
            }
            else
            {
                yield return Send(report, code, account?.Token ?? "");
                yield return Wait.RealSeconds(Between);
            }
        }
    }

    void Watch(string code, AccountStore.Entry? account)
    {
        var reachable = App.HasNetwork;
        if (reachable && !network) QaOutbox.WakeNetwork();
        network = reachable;
        var now = string.Create(CultureInfo.InvariantCulture, $"{code}|{account?.Id ?? 0}|{account?.Token}");
        // The field starts as null, so the first pass gets past here and frees reports that an
        // earlier run left waiting for a sign-in.
        if (now == credentials) return;
        credentials = now;
        nextEffect = nextBug = 0;
        QaOutbox.CredentialsChanged();
    }

    IEnumerator Send(QaReport report, string code, string token)
    {
        ServiceRequest.Answer? answer = null;
        yield return ServiceRequest.Post(Address, new Body(report, code, token), GateConfig.TimeoutSeconds, got => answer = got);
        if (answer is not null) Judge(report, answer);
    }

    /// <summary>Only a receipt for this very report counts as one.</summary>
    internal void Judge(QaReport report, ServiceRequest.Answer answer)
    {
        var receipt = answer.Read<Receipt>();
        if (answer.Succeeded && receipt is { Ok: true, Persisted: true } && receipt.ReportId == report.Id
            && DateTime.TryParse(receipt.ReceivedAt, CultureInfo.InvariantCulture, out _))
        {
            QaOutbox.Received(report, receipt.ReceivedAt!);
            return;
        }
        var reason = string.IsNullOrEmpty(receipt?.Reason) ? null : receipt.Reason;
        // The order of the cases matters: "no_session" with status 400 still waits for a sign-in.
        // A success without a valid receipt or a reason ends in the default case and is sent
        // again.
        switch (reason, answer.Status)
        {
            case ("no_session" or "unknown_code" or "revoked_code", _) or (_, 401):
                QaOutbox.Retry(report, reason ?? "no_session", AuthDelay, QaReport.WaitingAuth);
                break;
            case ("too_many", _) or (_, 429):
                // A retry_after of 100000 is cut to 86400, and a missing or zero one gives 3600.
                // The pause holds back this report and its whole kind, but not the other kind.
                var pause = receipt is { RetryAfter: > 0 } ? Math.Min(receipt.RetryAfter, LongestPause) : UsualPause;
                QaOutbox.Retry(report, "too_many", pause, QaReport.Pending);
                if (report.Kind == QaReport.Bug) nextBug = Clock.RealTime + pause;
                else nextEffect = Clock.RealTime + pause;
                break;
            case (_, 400 or 409 or 413):
                // Peek passes over this state, so the delay of 0 sends nothing; the report stays
                // in the queue.
                QaOutbox.Retry(report, reason ?? "invalid_report", 0, QaReport.Attention);
                break;
            default:
                // Attempts still holds the count before this failure: 0 to 3 give 2, 4, 8 and 16
                // seconds, and from 4 on 32 is cut to 30.
                QaOutbox.Retry(report, "network", Math.Min(LongestNetworkDelay, 2 << Math.Min(report.Attempts, 4)), QaReport.Pending);
                break;
        }
    }

    /// <summary>What the service is told of a report.</summary>
    sealed class Body(QaReport report, string code, string token)
    {
        [JsonPropertyName("code")] public string Code => code;
        [JsonPropertyName("token")] public string Token => token;
        [JsonPropertyName("machine")] public string Machine => MachineId.Current;
        /// <summary>
        /// The receipt must bring back this id, or Judge won't count the report as received.
        /// </summary>
        [JsonPropertyName("reportId")] public string ReportId => report.Id ?? "";
        [JsonPropertyName("createdAt")] public string CreatedAt => report.CreatedAt ?? "";
        [JsonPropertyName("kind")] public string Kind => report.Kind ?? "";
        [JsonPropertyName("sequence")] public long Sequence => report.Sequence;
        [JsonPropertyName("version")] public string Version => report.Version ?? "";
        [JsonPropertyName("key")] public string Key => report.Key ?? "";
        [JsonPropertyName("card")] public string Card => report.Card ?? "";
        [JsonPropertyName("effect")] public string Effect => report.EffectTitle ?? "";
        [JsonPropertyName("verdict")] public string Verdict => report.Verdict ?? "";
        [JsonPropertyName("note")] public string Note => report.Note ?? "";
        [JsonPropertyName("board")] public string Board => report.Board ?? "";
        [JsonPropertyName("reporter")] public string Reporter => report.Reporter ?? "";
    }

    /// <summary>What it answers.</summary>
    sealed class Receipt
    {
        [JsonPropertyName("ok")] public bool Ok { get; set; }
        [JsonPropertyName("persisted")] public bool Persisted { get; set; }
        [JsonPropertyName("retry_after")] public int RetryAfter { get; set; }
        [JsonPropertyName("reportId")] public string? ReportId { get; set; }
        [JsonPropertyName("receivedAt")] public string? ReceivedAt { get; set; }
        [JsonPropertyName("reason")] public string? Reason { get; set; }
    }
}
