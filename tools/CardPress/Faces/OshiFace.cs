using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Cards;
using VeskaTcg.Tools.CardPress.Lettering;
using VeskaTcg.Tools.CardPress.Talents;

namespace VeskaTcg.Tools.CardPress.Faces;

sealed class OshiFace(Easel easel, Letterer letterer, Cast cast, PrintedCard card) : CardFace(easel, letterer, cast, card)
{
    public override void Draw() { }
}
