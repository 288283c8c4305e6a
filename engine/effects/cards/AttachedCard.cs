using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A tool, mascot or fan: it works while it is attached to a member, some only with the member they belong to.</summary>
public abstract class AttachedCard : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state) =>
        Effects.HolderOf(self, state) is { } host && WorksWith(host) ? Abilities(self, host) : [];

    protected virtual bool WorksWith(VeskamemStack host) => true;

    protected abstract IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host);
}
