using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Happens when its member blooms into this card.</summary>
public abstract class BloomEffect(CardInstance source, VeskamemStack? host = null) : CardAbility(source, host), IAutomaticAbility
{
    public bool IsTriggeredBy(GameEvent evt, GameState state) =>
        evt.Type == GameEventType.VeskamemBloomed && evt.ActingPlayer == Controller && evt.Veskamem?.TopCard == Source && Applies(state);

    public abstract void Resolve(GameState state);

    /// <summary>The card right under this one is a Debut.</summary>
    protected bool BloomedFromDebut => Host.Cards is [.., { Definition.BloomLevel: BloomLevel.Debut }, _];

    /// <summary>What else must hold at that moment.</summary>
    protected virtual bool Applies(GameState state) => true;
}
