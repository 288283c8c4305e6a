using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card that was revealed before its set came out: its printed records say which abilities it has, its number what they do.</summary>
public abstract partial class RevealedPreReleaseEffect : CardEffect
{
    const int FirstPower = 10;

    /// <summary>One oshi starts the game with veska Power. Asking again changes nothing.</summary>
    public static void InitializeOshi(Player player)
    {
        if (player.Oshi?.Definition.CardNumber == "qBP10-004" && player.UsedOncePerGame.Add("qBP10-004:initial-power"))
            Quiet.Charge(player, FirstPower);
    }

    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state) => self.Definition switch
    {
        { CardType: CardType.OshiVeskamem } => AsOshi(self),
        { SupportSubtype: SupportSubtype.Tool } => AsTool(self, state),
        { CardType: CardType.Support } => [new Support(self)],
        _ => AsMember(self, state),
    };

    IEnumerable<IAbility> AsOshi(CardInstance self)
    {
        if (self.Owner.Oshi != self) yield break;
        foreach (var skill in self.Definition.Skills)
        {
            if (skill.Kind == "oshi_stage_skill") yield return new OshiStage(self, skill.Name ?? "");
            else if (CardNumber == "qBP10-001") yield return new YobrevanReactive(self, skill.Name ?? "");
            else yield return new Oshi(self, skill.Name ?? "", skill.Kind == "sp_oshi_skill");
        }
        if (CardNumber == "qBP10-001") yield return new YobrevanFourthBonus(self);
    }

    static IEnumerable<IAbility> AsTool(CardInstance self, GameState state)
    {
        if (Effects.HolderOf(self, state) is { } host) yield return new Tool(self, host);
    }

    static IEnumerable<IAbility> AsMember(CardInstance self, GameState state)
    {
        if (Effects.HostOf(self, state) is not { } host || host.TopCard != self) yield break;
        foreach (var skill in self.Definition.Skills)
        {
            if (skill.Kind is "bloom effect" or "collab effect") yield return new Entrance(self, host, skill);
            else if (skill.Kind == "gift" && CreateGift(self, host, skill.Name ?? "") is { } gift) yield return gift;
        }
        foreach (var art in self.Definition.Arts) yield return new Art(self, host, art);
    }
}
