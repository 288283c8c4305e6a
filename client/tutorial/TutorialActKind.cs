/*
 * Lists the kinds of act in the tutorial match; a TutorialAct pairs one with the card, stack and
 * name it concerns.
 */
namespace VeskaTCG.Tutorial;

/// <summary>Something the player does in the tutorial match.</summary>
public enum TutorialActKind
{
    RpsPick = 0,
    StartFirst = 1,
    StartSecond = 2,
    Keep = 3,
    Redraw = 4,
    PlaceCenter = 5,
    PlaceBack = 6,
    Cheer = 7,
    PlaceVeskamem = 8,
    Bloom = 9,
    Support = 10,
    Collab = 11,
    OshiSkill = 12,
    BatonPass = 13,
    PickVeskamem = 14,
    Arts = 15,
    Target = 16,
    NextPhase = 17,
}
