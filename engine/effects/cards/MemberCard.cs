using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card that works while it is the top card of a member on the stage.</summary>
public abstract class MemberCard : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state) =>
        Effects.HostOf(self, state) is { } host && host.TopCard == self ? Abilities(self, host) : [];

    protected abstract IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host);
}
