using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Core;

/// <summary>Cards and players made by hand, for tests of the match state itself.</summary>
static class Cards
{
    public static CardInstance Card(this Player owner, string number, CardType type = CardType.Veskamem, bool faceUp = true) => new()
    {
        Definition = new() { CardNumber = number, Id = number.GetHashCode() & 0xffff | 1, Name = "name of " + number, CardType = type, Rarity = "C", Color = CardColor.Red },
        Owner = owner,
        FaceUp = faceUp,
    };
}
