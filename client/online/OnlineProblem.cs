using VeskaTCG.Localization;

namespace VeskaTCG.Online;

/// <summary>Says in the player's words what the online service says in its own.</summary>
public static class OnlineProblem
{
    /// <summary>What is no known word stays as it is.</summary>
    public static string Text(string? reason) => reason switch
    {
        null or "" or "closed" or ServiceRequest.Offline => Loc.T("account.error_offline"),
        "other_version" => Loc.T("net.other_version"),
        "no_session" => Loc.T("net.need_access"),
        "no_room" => Loc.T("net.no_room"),
        "room_full" => Loc.T("net.room_full"),
        "too_many_attempts" => Loc.T("net.too_many"),
        "bad_reply" or "flood" => Loc.T("account.error_server"),
        _ => reason,
    };
}
