using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>After the art, the top cheer of the cheer deck may be archived to strike the opposing front.</summary>
abstract class BurningStrike(CardInstance source, string artName, int damage) : ArtsEffect(source, artName)
{
    public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
    {
        if (PaysTopCheer()) Effects.HitCenterOrCollab(state, Source, damage);
    }
}
