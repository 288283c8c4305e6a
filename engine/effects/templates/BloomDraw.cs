using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On bloom, draw cards.</summary>
public class BloomDraw(CardInstance source, int count) : BloomEffect(source)
{
    public override void Resolve(GameState state) =>
        Effects.Draw(Controller, count);
}
