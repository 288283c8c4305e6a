namespace VeskaTcg.Engine.Abilities;

public enum GameEventType
{
    TurnStarted,
    PhaseStarted,
    CardDrawn,
    CardPlayed,
    VeskamemPlaced,
    VeskamemBloomed,
    VeskamemCollabed,
    BatonPassPerformed,
    ArtsPerformed,
    DamageDealt,
    VeskamemDowned,
    CheerAttached,
    OshiSkillUsed,
    HpRestored,
    DieRolled,
    CheerArchived,
    HandCardsArchived,
    CardsPlacedOnDeckBottom,
    /// <summary>An effect attached a tool, mascot or fan. One that is played comes with <see cref="CardPlayed"/>.</summary>
    SupportAttached,
}
