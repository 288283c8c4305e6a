namespace VeskaTcg.Engine.Network;

/// <summary>What a player decided. The numbers travel between devices.</summary>
public enum IntentKind
{
    None = 0,
    Rps = 1,
    GoFirst = 2,
    Mulligan = 3,
    Placement = 4,
    Hello = 5,
    CheerTo = 10,
    Recenter = 11,
    Place = 12,
    Bloom = 13,
    Collab = 14,
    Support = 15,
    BatonPass = 16,
    OshiSkill = 17,
    Attack = 18,
    EndPhase = 19,
    Concede = 20,
    StageAbility = 21,
    AnswerCards = 30,
    AnswerYesNo = 31,
    AnswerNumber = 32,
    AnswerVeskamem = 33,
    Hash = 40,
    Emote = 41,
}
