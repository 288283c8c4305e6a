using System.Collections;
using VeskaTcg.Platform;

namespace VeskaTCG.Online;

/// <summary>Asks the online service whether a tester's code is good.</summary>
public static class GateClient
{
    public static IEnumerator Check(string? code, Action<GateResult>? done)
    {
        if (!App.HasNetwork)
        {
            done?.Invoke(GateResult.Unreachable());
            return Enumerable.Empty<object>().GetEnumerator();
        }
        var question = new { code = code ?? "", machine = MachineId.Current, version = GateConfig.Version, os = App.Device.System, open = true, token = AccountStore.Token };
        return ServiceRequest.Post("/v1/check", question, GateConfig.TimeoutSeconds, answer => done?.Invoke(Parse(answer, code)));
    }

    internal static GateResult Parse(ServiceRequest.Answer answer, string? code)
    {
        if (!answer.Succeeded)
        {
            Log.Warning("[Gate] sin respuesta: " + answer.Error);
            return GateResult.Unreachable();
        }
        var reply = answer.Read<Reply>();
        if (reply is not { ok: true }) return string.IsNullOrEmpty(reply?.reason) ? GateResult.Unreachable() : GateResult.Blocked(reply.reason);
        return GateResult.Allowed(reply.openGate ? reply.tester : !string.IsNullOrWhiteSpace(code));
    }

    sealed class Reply
    {
        public bool ok { get; set; }
        public string? reason { get; set; }
        public bool tester { get; set; }

        /// <summary>Everybody may play; a code only makes testers.</summary>
        public bool openGate { get; set; }
    }
}
