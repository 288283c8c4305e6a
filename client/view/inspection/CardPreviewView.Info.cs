/*
 * Composes a card's text as rich text, section by section: name and type line first, then health,
 * status, skills, arts, ability and tags, and for a member of the match the cards under and
 * attached to her. Sections without content are left out. CardText receives names and effects by
 * reference and may replace them before they are written. CardInfoGraphicView compares the result
 * with the last one to decide on a redraw, so a change in a stack that leaves this text the same
 * doesn't reach the screen there.
 */
using System.Text;
using System.Text.RegularExpressions;
using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;

namespace VeskaTCG.View;

public sealed partial class CardPreviewView
{
    /// <summary>Everything that a card says, as one text; for a member of the match also how she stands now.</summary>
    public static string BuildInfo(CardDefinition card, VeskamemStack? stack)
    {
        var text = new StringBuilder();
        var rarity = string.IsNullOrEmpty(card.Rarity) ? "" : "  " + card.Rarity;
        text.Append($"<b>{CardText.Name(card)}</b>  <color={Muted}>{card.CardNumber}{rarity}</color>\n");
        text.Append(TypeLine(card)).Append('\n');
        AppendAliasesAndWarning(text, card);
        // A card without HP gets no health line, and so no baton pass either.
        if (card.Hp is { } hp) AppendHealth(text, card, stack, hp);
        if (card.Life > 0) text.Append($"{Loc.T("card.life")} {card.Life}\n");
        if (stack is not null) AppendStatus(text, stack);
        AppendSkills(text, card);
        AppendArts(text, card);
        if (!string.IsNullOrEmpty(card.AbilityText))
        {
            // A local copy, since CardText may replace the wording and the definition must keep
            // its own.
            var ability = card.AbilityText;
            CardText.Ability(card, ref ability);
            text.Append($"\n<b>{Loc.T(card.CardType == CardType.Veskamem ? "card.extra" : "card.effect")}</b>\n{ability}\n");
        }
        if (card.Tags is { Count: > 0 }) text.Append($"\n<color=#B8B8C8>{string.Join(' ', card.Tags)}</color>\n");
        if (stack is not null)
        {
            AppendStack(text, stack);
            AppendAttached(text, stack);
        }
        // A missing hook, null or an empty answer adds nothing, not even the blank line.
        if (ExtraLine?.Invoke(card) is { Length: > 0 } extra) text.Append('\n').Append(extra);
        // The sections end in line breaks; the last ones would count as empty lines at the bottom.
        return text.ToString().TrimEnd('\n');
    }

    /// <summary>
    /// Brings its own leading spaces, so a caller can append it without asking whether there is a
    /// cost.
    /// </summary>
    public static string SkillCost(CardSkillText skill) =>
        string.IsNullOrEmpty(skill.Cost) ? "" : $"  <color=#EDC96B>{Loc.T("place.power")} {skill.Cost}</color>";

    /// <summary>What kind of skill it is, in the kind's colour.</summary>
    public static string KindTag(string? kind)
    {
        var spanish = Loc.Current == Lang.Es;
        // Kinds match by exact spelling. An unknown kind appears in grey under its own name, and
        // null reads as "Skill" or "Habilidad".
        var (color, name) = kind switch
        {
            "bloom effect" => ("#7ED47E", spanish ? "Florecer" : "Bloom Effect"),
            "collab effect" => ("#F0A860", spanish ? "Colaboración" : "Collab Effect"),
            "gift" => ("#C39BE8", "Gift"),
            "oshi_skill" => ("#EDC96B", spanish ? "Habilidad Oshi" : "Oshi Skill"),
            "sp_oshi_skill" => ("#EDC96B", spanish ? "Habilidad Oshi SP" : "SP Oshi Skill"),
            "oshi_stage_skill" => ("#EDC96B", spanish ? "Habilidad de Escenario Oshi" : "Oshi Stage Skill"),
            _ => ("#CCCCCC", kind ?? (spanish ? "Habilidad" : "Skill")),
        };
        return $"<b><color={color}>[{name}]</color></b>";
    }

    /// <summary>Warns where a card's text is not the official one, and adds its other names.</summary>
    public static void AppendAliasesAndWarning(StringBuilder text, CardDefinition card)
    {
        // No warning while Japanese texts are active and there is one for this card.
        if (CardCatalog.IsUnofficial(card) && !(CardTextJa.Active && CardTextJa.Has(card)))
            text.Append($"<color=#F0A860>{Loc.T("card.unofficial")}</color>\n");
        // Some spellings only tell the rules which name is meant; no card bears them.
        var names = CardAliases.NamesOf(card).Select(CardAliases.TranslateToEnglish);
        // Outside Japanese, a name that still holds kana or kanji after translation is dropped.
        names = Loc.Current == Lang.Ja ? names.Select(name => CardText.Title(name)) : names.Where(name => !Japanese().IsMatch(name));
        // Case is ignored both against the name in the heading and among the others: with "Aki" on
        // the card, a further "AKI" isn't listed, and if nothing remains the line is left out.
        var others = names.Where(name => name != "" && !name.Equals(CardText.Name(card), StringComparison.OrdinalIgnoreCase))
            .Distinct(StringComparer.OrdinalIgnoreCase).ToList();
        if (others.Count > 0) text.Append($"{Loc.T("card.also_named")}: {string.Join(", ", others)}\n");
    }

    public static void AppendStatus(StringBuilder text, VeskamemStack stack)
    {
        var buffs = StageBuffs.Of(stack);
        var parts = new List<string>();
        if (stack.Resting) parts.Add($"<color=#9AB8E5>{Loc.T("card.resting")}</color>");
        if (buffs.Any) parts.Add($"<color=#EDC96B>{Loc.T("card.buffs")}: {buffs.Summary()}</color>");
        // Resting and buffs share one line, which is missing when neither applies.
        if (parts.Count > 0) text.Append(string.Join("    ", parts)).Append('\n');
    }

    /// <summary>Names the cards under a member, from her down.</summary>
    public static void AppendStack(StringBuilder text, VeskamemStack stack)
    {
        // A single card is the member herself, with nothing under her.
        if (stack.Cards.Count < 2) return;
        // The top card is last in the list, so it is read backwards: A, B, C comes out as C > B >
        // A. Cards without a definition are passed over.
        var cards = stack.Cards.AsEnumerable().Reverse().Where(card => card.Definition is not null)
            .Select(card => $"{KindNames.Of(card.Definition.BloomLevel)} <color={Muted}>{card.Definition.CardNumber}</color>");
        text.Append($"<b>{Loc.T("card.stack")}</b>  {string.Join($"  <color={Muted}>></color>  ", cards)}\n");
    }

    static void AppendHealth(StringBuilder text, CardDefinition card, VeskamemStack? stack, int hp)
    {
        text.Append("HP ");
        if (stack is null) text.Append(hp);
        else
        {
            text.Append($"{stack.ShownHp} / {stack.EffectiveHp}");
            // A negative bonus brings its own sign, so only a positive one needs a plus: 100 with
            // 20 gives (100+20), with -20 it gives (100-20).
            if (stack.HpBonus != 0) text.Append($" <color=#EDC96B>({hp}{(stack.HpBonus > 0 ? "+" : "")}{stack.HpBonus})</color>");
            if (stack.DamageTaken > 0) text.Append($"  {Loc.T("card.damage")} {stack.DamageTaken}");
        }
        // An empty cost is reported as missing here, before CostPips could call it free.
        if (card.CardType == CardType.Veskamem)
            text.Append("    Baton pass ").Append(card.BatonPassCost is { Count: > 0 } cost ? CostPips(cost) : $"<color=#E58A8A>{Loc.T("card.cost_missing")}</color>");
        text.Append('\n');
    }

    static void AppendSkills(StringBuilder text, CardDefinition card)
    {
        for (var i = 0; i < card.Skills.Count; i++)
        {
            var skill = card.Skills[i];
            var (name, effect) = (skill.Name, skill.Text);
            // The index tells CardText which of the card's skills is meant, so the loop must keep
            // the order of the definition.
            CardText.Skill(card, i, ref name, ref effect);
            text.Append('\n').Append(KindTag(skill.Kind));
            if (!string.IsNullOrEmpty(name)) text.Append("  ").Append(name);
            text.Append(SkillCost(skill));
            if (!string.IsNullOrEmpty(skill.Limit)) text.Append("  ").Append(CardText.Limit(skill.Limit));
            text.Append('\n');
            if (!string.IsNullOrEmpty(effect)) text.Append(effect).Append('\n');
        }
    }

    static void AppendArts(StringBuilder text, CardDefinition card)
    {
        // Arts come from ArtsData rather than from the definition; CardText gets their number
        // along with the index to find the wording that belongs to each.
        var arts = ArtsData.For(card);
        for (var i = 0; i < arts.Count; i++)
        {
            var art = arts[i];
            var (name, effect) = ((string?)art.Name, art.Text);
            CardText.Art(card, i, arts.Count, ref name, ref effect);
            text.Append($"\n<b><color=#E88A8A>[Arts]</color></b>  {CostPips(art.Cost)}  <b>{name}</b>   <b>{art.Damage}</b>");
            // Relies on a critical colour being set whenever HasCritical is true; without one,
            // reading the value throws.
            if (art.HasCritical) text.Append($"   +{art.CriticalBonus} vs {Pip(art.CriticalColor!.Value)}");
            text.Append('\n');
            if (!string.IsNullOrEmpty(effect)) text.Append(effect).Append('\n');
        }
    }

    /// <summary>
    /// Hiragana and katakana, then the common CJK ideographs; one such character is enough.
    /// </summary>
    [GeneratedRegex(@"[\u3040-\u30ff\u4e00-\u9fff]")]
    private static partial Regex Japanese();
}
