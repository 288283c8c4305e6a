/*
 * Turns a card definition, and its stack if it is in the match, into header values and a list of
 * rows made of text and sign keys; it draws nothing. Build sets the header and then calls the Add
 * methods in reading order, and each appends rows or leaves them out where the card has nothing to
 * say. CardInfoGraphicView measures and draws the result. Texts are stored as finished strings, so
 * a document does not follow later changes of language or stack and has to be built again.
 */
using System.Text;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

/// <summary>Everything that a card says, row by row, with its signs; for a member of the match also how she stands now.</summary>
public sealed partial class CardInfoDocument
{
    /// <summary>
    /// With 23 cheers there are rows of 10, 10 and 3.
    /// </summary>
    const int CheersPerRow = 10;

    /// <summary>
    /// Tags that are drawn as signs. The match is exact, capitals included; other tags stay words.
    /// </summary>
    static readonly Dictionary<string, string> TagSigns = new()
    {
        ["#JP"] = "tag_region",
        ["#Gen 3"] = "tag_gen3",
        ["#Kemomimi"] = "tag_kemomimi",
    };

    public List<Row> Rows { get; } = [];
    public string Name { get; private init; } = "";
    public string Number { get; private init; } = "";
    /// <summary>
    /// Null makes the header print Type in its place.
    /// </summary>
    public string? Level { get; private init; }
    public string Type { get; private init; } = "";
    public string Health { get; private init; } = "";
    public string? Color { get; private init; }
    public string ColorName { get; private init; } = "";
    public bool Buzz { get; private init; }

    /// <summary>
    /// Hit points win over life, and a card with neither gets an empty Health. Without a stack the
    /// printed value stands on both sides, as in HP 120/120; with a stack that shows 70 of 120 it
    /// reads HP 70/120.
    /// </summary>
    public static CardInfoDocument Build(CardDefinition card, VeskamemStack? stack)
    {
        var document = new CardInfoDocument
        {
            Name = CardText.Name(card),
            Number = string.IsNullOrEmpty(card.Rarity) ? card.CardNumber ?? "" : $"{card.CardNumber} · {card.Rarity}",
            Level = CardSymbolAssets.Level(card.BloomLevel),
            Type = KindNames.Of(card),
            Health = card.Hp is { } hp ? $"HP {stack?.ShownHp ?? hp}/{stack?.EffectiveHp ?? hp}"
                : card.Life is { } life ? $"{Loc.T("card.life")} {life}"
                : "",
            Color = card.Color is { } color ? CardSymbolAssets.ColorKey(color) : null,
            ColorName = card.Color is { } named ? ColorNames.Of(named) : "",
            Buzz = card.IsBuzz,
        };
        document.AddLimited(card);
        document.AddSkills(card);
        document.AddArts(card);
        document.AddAbility(card);
        document.AddBatonPass(card);
        document.AddTags(card);
        document.AddStatus(card, stack);
        document.AddAttachments(stack);
        if (CardPreviewView.ExtraLine?.Invoke(card) is { Length: > 0 } extra) document.Add(extra, heading: false);
        return document;
    }

    /// <summary>
    /// Returns the row so that the caller can still add signs or flags; null text becomes empty,
    /// which the drawing code tests for.
    /// </summary>
    public Row Add(string? text, bool heading)
    {
        var row = new Row { Text = text ?? "", Heading = heading };
        Rows.Add(row);
        return row;
    }

    /// <summary>
    /// Only rules text is marked for the inline sign, so the word "Extra" in a heading stays a
    /// word.
    /// </summary>
    public void EffectText(string? text)
    {
        if (!string.IsNullOrEmpty(text)) Add(text, heading: false).InlineExtra = true;
    }

    /// <summary>
    /// One sign for each entry in the given order, so a cost of two equal colours shows two signs.
    /// </summary>
    public static void Energies(Row row, IReadOnlyList<CardColor>? colors)
    {
        if (colors is not null) row.Symbols.AddRange(colors.Select(Energy));
    }

    static Symbol Energy(CardColor color) => new(CardSymbolAssets.EnergyKey(color), color.ToString(), Energy: true);

    void AddLimited(CardDefinition card)
    {
        if (!card.IsLimited) return;
        // The text stays empty because a banner is drawn from its first symbol alone; a
        // CenteredBanner row must therefore have one.
        var banner = Add("", heading: true);
        banner.CenteredBanner = true;
        banner.Symbols.Add(new("limited", "LIMITED", Energy: false));
    }

    void AddSkills(CardDefinition card)
    {
        for (var i = 0; i < card.Skills.Count; i++)
        {
            var skill = card.Skills[i];
            var (name, text) = (skill.Name, skill.Text);
            // Name and text start as the definition has them, and the call can replace them
            // through ref.
            CardText.Skill(card, i, ref name, ref text);
            // Cost and limit have a line of their own: behind a long name they would break anywhere.
            string[] terms = [CardPreviewView.SkillCost(skill).TrimStart(), string.IsNullOrEmpty(skill.Limit) ? "" : CardText.Limit(skill.Limit)];
            // Empty terms are dropped, so a lone limit gets no dot before it. With neither term,
            // TrimEnd removes the line break that would leave an empty line.
            Add($"<b>{name}</b>\n{string.Join(" · ", terms.Where(static term => term != ""))}".TrimEnd(), heading: true)
                .Symbols.Add(new(CardSymbolAssets.Skill(skill.Kind), CardPreviewView.KindTag(skill.Kind), Energy: false));
            EffectText(text);
        }
    }

    void AddArts(CardDefinition card)
    {
        var arts = ArtsData.For(card);
        for (var i = 0; i < arts.Count; i++)
        {
            var art = arts[i];
            var (name, text) = ((string?)art.Name, art.Text);
            CardText.Art(card, i, arts.Count, ref name, ref text);
            // Ends in "vs" because the colour's sign follows as the row's suffix: "50  +20 vs" and
            // then the sign.
            var critical = art.HasCritical ? $"  +{art.CriticalBonus} vs" : "";
            var row = Add($"<color=#E88A8A>{Loc.T("card.arts_mark")}</color>  <b>{name}   {art.Damage}</b>{critical}", heading: true);
            Energies(row, art.Cost);
            // Relies on HasCritical being true only where a colour is set; a missing one would
            // throw here.
            if (art.HasCritical) row.Suffix = Energy(art.CriticalColor!.Value);
            EffectText(text);
        }
    }

    void AddAbility(CardDefinition card)
    {
        // The definition's own text decides; without it there is no row, and CardText is not
        // asked.
        if (string.IsNullOrEmpty(card.AbilityText)) return;
        var text = card.AbilityText;
        CardText.Ability(card, ref text);
        // A member's ability is headed by the "extra" sign, that of other cards by the word for
        // effect.
        var member = card.CardType == CardType.Veskamem;
        var heading = Add(member ? "" : $"<b>{Loc.T("card.effect")}</b>", heading: true);
        if (member) heading.Symbols.Add(new("extra", Loc.T("card.extra"), Energy: false));
        EffectText(text);
    }

    void AddBatonPass(CardDefinition card)
    {
        if (card.CardType != CardType.Veskamem) return;
        // A missing and an empty cost are treated alike: the words stand in for the signs, and
        // Energies adds none.
        var row = Add(card.BatonPassCost is { Count: > 0 } ? "" : $"<color=#E58A8A>{Loc.T("card.cost_missing")}</color>", heading: false);
        row.Symbols.Add(new("baton_pass", "Baton Pass", Energy: false));
        Energies(row, card.BatonPassCost);
    }

    void AddTags(CardDefinition card)
    {
        if (card.Tags is not { Count: > 0 } tags) return;
        var words = string.Join("  ", tags.Where(tag => !TagSigns.ContainsKey(tag)));
        // Where all tags are signs the text must be truly empty, without colour tags around
        // nothing, because Row then gives the signs the full width.
        var row = Add(words == "" ? "" : $"<color=#B8B8C8>{words}</color>", heading: false);
        foreach (var tag in tags)
            if (TagSigns.TryGetValue(tag, out var sign)) row.Symbols.Add(new(sign, tag, Energy: false));
    }

    void AddStatus(CardDefinition card, VeskamemStack? stack)
    {
        var text = new StringBuilder();
        CardPreviewView.AppendAliasesAndWarning(text, card);
        if (stack is not null)
        {
            // Only a bonus above zero needs its sign written: 100 with 20 gives "HP 100+20", and
            // with -20 the number brings its own minus.
            if (stack.HpBonus != 0) text.Append($"HP {card.Hp}{(stack.HpBonus > 0 ? "+" : "")}{stack.HpBonus}\n");
            if (stack.DamageTaken > 0) text.Append($"{Loc.T("card.damage")} {stack.DamageTaken}\n");
            CardPreviewView.AppendStatus(text, stack);
            CardPreviewView.AppendStack(text, stack);
        }
        // All the status lines share one row; the last line break is cut so that it does not add
        // height.
        if (text.Length > 0) Add(text.ToString().TrimEnd(), heading: false);
    }

    void AddAttachments(VeskamemStack? stack)
    {
        Row? cheers = null;
        foreach (var card in stack?.Attached ?? [])
        {
            // A card whose definition is not known is passed over.
            if (card.Definition is not { } definition) continue;
            if (definition.CardType != CardType.Cheer)
            {
                Add($"{Loc.T("card.equipped")}: <color=#EDC96B>{CardText.Name(definition)}</color>  {KindNames.Of(definition.SupportSubtype)}", heading: false);
                continue;
            }
            // The open row is kept across other equipment, so a cheer that comes after a tool
            // still joins the earlier cheers until that row holds ten.
            if (cheers is null || cheers.Symbols.Count == CheersPerRow) cheers = Add(Loc.T("card.equipped"), heading: false);
            Energies(cheers, [definition.Color ?? CardColor.Colorless]);
        }
    }
}
