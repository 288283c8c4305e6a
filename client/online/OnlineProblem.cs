using VeskaTCG.Localization;

namespace VeskaTCG.Online;

/// <summary>Says in the player's words what the online service says in its own.</summary>
public static class OnlineProblem
{
    /// <summary>The service's machine was reached, and the service was not on it.</summary>
    public const string ServiceDown = "down";

    /// <summary>Under a match: the service was stopped, is down, or has come back without the room. That is neither player's doing.</summary>
    public static bool IsServiceGone(string? reason) => reason is "restart" or ServiceDown or "no_room";

    /// <summary>What is no known word stays as it is.</summary>
    public static string Text(string? reason) => reason switch
    {
        null or "" or "closed" or ServiceDown or ServiceRequest.Offline => Loc.T("account.error_offline"),
        "other_version" => Loc.T("net.other_version"),
        "no_session" => Loc.T("net.need_access"),
        "no_room" => Loc.T("net.no_room"),
        "room_full" => Loc.T("net.room_full"),
        "own_room" => Loc.T("net.own_room"),
        "too_many_rooms" => Loc.T("net.too_many_rooms"),
        "replaced" => Loc.T("net.search_replaced"),
        "busy" => Loc.T("net.busy"),
        "restart" => Loc.T("net.restart"),
        "left" => Loc.T("net.seat_lost"),
        "match_lost" => Loc.T("net.match_lost"),
        "too_many_attempts" => Loc.T("net.too_many"),
        "bad_reply" or "flood" => Loc.T("account.error_server"),
        _ => reason,
    };
}
