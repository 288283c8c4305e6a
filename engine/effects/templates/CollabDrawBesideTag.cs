using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>Draws a card beside a center with the tag, as long as the hand is small.</summary>
public class CollabDrawBesideTag(CardInstance source, string tag) : CollabEffect(source)
{
    const int SmallHand = 5;

    protected override bool Applies(GameState state) =>
        Controller.Hand.Count <= SmallHand && Controller.Stage.Center is { } center && Quiet.HasTag(center, tag);

    public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
}
