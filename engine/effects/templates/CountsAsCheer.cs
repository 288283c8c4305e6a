using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>The attached card counts as a cheer of a member with the name, until it leaves her.</summary>
public class CountsAsCheer(CardInstance source, VeskamemStack host, string name, CardColor? color = null) : CardAbility(source, host), IContinuousAbility
{
    public bool IsActive(GameState state) => CardNames.Is(Host, name);

    public void Apply(ContinuousEffectContext context)
    {
        Source.CountsAsCheer = true;
        Source.RegardedCheerColor = color;
    }
}
