/*
 * Turns a card's printed skills, arts and support text into QaEffect records. Resolve picks the
 * finder that suits the kind of play, while AllOf gathers the whole set for a card. Both end in
 * the same builders, so an effect has the same Key whichever way it was found. Blank text yields
 * no effect, so callers of the finders must expect null.
 */
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Finds the effects that a card has, and the one that a play has just used.</summary>
public static class QaEffects
{
    const string Bloom = "bloom effect";
    const string Collab = "collab effect";

    public static QaEffect? Resolve(CardDefinition? card, CardPlayKind kind, string? detail) => card is null ? null : kind switch
    {
        CardPlayKind.Placed => FromSkill(card, "gift"),
        CardPlayKind.Bloomed => FromSkill(card, Bloom),
        CardPlayKind.Collabed => FromSkill(card, Collab),
        CardPlayKind.Support => FromSupport(card),
        CardPlayKind.OshiSkill => FromOshiSkill(card, detail),
        CardPlayKind.Arts => FromArts(card, detail),
        CardPlayKind.Triggered => FromTriggered(card, detail),
        _ => null,
    };

    public static QaEffect? FromSkill(CardDefinition card, string kind) => First(card, skill => skill.Kind == kind);

    /// <summary>Without a name, the first of the oshi's own skills.</summary>
    public static QaEffect? FromOshiSkill(CardDefinition card, string? name) =>
        First(card, skill => skill.Kind is "oshi_skill" or "sp_oshi_skill" && (string.IsNullOrEmpty(name) || skill.Name == name));

    /// <summary>An art that only deals damage has no effect to judge.</summary>
    public static QaEffect? FromArts(CardDefinition card, string? name) =>
        ArtsData.For(card).FirstOrDefault(art => string.IsNullOrEmpty(name) || art.Name == name) is { } art ? Of(card, art) : null;

    public static QaEffect? FromSupport(CardDefinition card) => card.CardType == CardType.Support && !string.IsNullOrWhiteSpace(card.AbilityText)
        ? new(card.CardNumber, card.Name, "Support", card.SupportSubtype == SupportSubtype.None ? "" : card.SupportSubtype.ToString(), card.AbilityText)
        : null;

    /// <summary>The ability's class is named after the printed skill.</summary>
    public static QaEffect? FromTriggered(CardDefinition card, string? abilityClass)
    {
        // An empty name must stop here, or it would match a skill whose own name normalizes to
        // nothing. Bloom and collab effects are left out; Resolve reaches them by their own play
        // kinds.
        var wanted = EffectRuntime.NormalizeSkillName(abilityClass);
        return wanted.Length == 0 ? null : First(card, skill => skill.Kind is not (Bloom or Collab) && EffectRuntime.NormalizeSkillName(skill.Name) == wanted);
    }

    /// <summary>
    /// The label becomes part of QaEffect.Key, as in "C1|Gift|Song", so rewording one gives the
    /// effect a new key and parts it from verdicts kept under the old one.
    /// </summary>
    public static string Label(string? kind) => kind switch
    {
        Bloom => "Bloom Effect",
        Collab => "Collab Effect",
        "gift" => "Gift",
        "oshi_skill" => "Oshi Skill",
        "oshi_stage_skill" => "Oshi Stage Skill",
        "sp_oshi_skill" => "SP Oshi Skill",
        _ => kind ?? "",
    };

    public static List<QaEffect> AllOf(CardDefinition? card) => card is null ? [] :
    [
        .. card.Skills.Select(skill => Of(card, skill)).Concat(ArtsData.For(card).Select(art => Of(card, art))).Append(FromSupport(card)).OfType<QaEffect>(),
    ];

    /// <summary>
    /// A fitting skill with blank text is passed over, and the search goes on to the next that
    /// fits.
    /// </summary>
    static QaEffect? First(CardDefinition card, Predicate<CardSkillText> fits) =>
        card.Skills.Where(skill => fits(skill)).Select(skill => Of(card, skill)).FirstOrDefault(static effect => effect is not null);

    static QaEffect? Of(CardDefinition card, CardSkillText skill) =>
        string.IsNullOrWhiteSpace(skill.Text) ? null : new(card.CardNumber, card.Name, Label(skill.Kind), skill.Name, skill.Text);

    /// <summary>
    /// FromArts takes a null from here as its answer and doesn't try another art; AllOf drops it.
    /// </summary>
    static QaEffect? Of(CardDefinition card, ParsedArt art) =>
        string.IsNullOrWhiteSpace(art.Text) ? null : new(card.CardNumber, card.Name, "Arts", art.Name, art.Text);
}
