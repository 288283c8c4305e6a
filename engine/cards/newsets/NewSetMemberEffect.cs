using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A member of the newest sets: her printed skills and arts say which abilities she has, her card number what they do.</summary>
public abstract partial class NewSetMemberEffect : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (CardNumber == "qBP08-044" && self.Owner.Archive.Cards.Contains(self)) yield return new RebornLightArchiveGift(self);
        if (Effects.HostOf(self, state) is not { } host || host.TopCard != self) yield break;

        foreach (var skill in self.Definition.Skills)
            if (skill.Kind is "bloom effect" or "collab effect") yield return new Entrance(self, host, skill);
        foreach (var skill in self.Definition.Skills)
            if (skill.Kind == "gift" && CreateGift(self, host, skill.Name ?? "") is { } gift) yield return gift;
        foreach (var art in self.Definition.Arts)
            if (!string.IsNullOrWhiteSpace(art.Text)) yield return new Art(self, art.Name ?? "");
    }

    sealed class Entrance(CardInstance source, VeskamemStack host, CardSkillText skill) : PrintedEntrance(source, host, skill)
    {
        public override void Resolve(GameState state) => new MemberEntrances(Source, Host, state).Resolve();
    }
}
