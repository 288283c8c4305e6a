using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On collab, the player may roll a die; an even one searches the deck for a fan.</summary>
public class CollabEvenDieSearchFan(CardInstance source) : CollabEffect(source)
{
    public override void Resolve(GameState state)
    {
        if (Quiet.OfferDie(state, Source) is { } die && die % 2 == 0)
            Effects.SearchDeckToHand(state, Controller, Effects.IsFan);
    }
}
