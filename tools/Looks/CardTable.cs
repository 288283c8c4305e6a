/*
 * Lays out single cards, stacks and piles on one canvas, each bound to a CardView in a different
 * state. Build sets the background and then fills four bands: the front row, the foils, the small
 * row and the hand. Place makes a view in a slot, while Card, Copy, Member and Cheers turn card
 * numbers into what the views are bound to. No match runs behind it, so damage, resting and
 * highlights are set by hand. Once started, Visitor opens the preview of one member.
 */
using System.Numerics;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTcg.Tools.Looks;

/// <summary>Lays out cards in every state that a match knows, so that a look tells whether they are still beautiful.</summary>
static class CardTable
{
    public const string Name = "Cards";

    /// <summary>
    /// One owner shared by all copies here; no zones or stage are filled for it.
    /// </summary>
    static readonly Player Me = new() { Name = "Me" };
    /// <summary>
    /// Front and Small both have the proportion 5:7, as 160/224 and 100/140 show; keep it when
    /// changing a size.
    /// </summary>
    static readonly Vector2 Front = new(160, 224);
    static readonly Vector2 Small = new(100, 140);

    public static void Build()
    {
        var root = new Node("Cards");
        root.Add<Canvas>();
        new Node("Table", root).Stretch().Add<Picture>(picture => picture.Color = new(0.1f, 0.13f, 0.2f));
        var mat = new Node("Playmat", root).Stretch().Add<Picture>(picture => picture.Color = new(0.55f, 0.55f, 0.6f));
        mat.Sprite = CardArtLibrary.GetByRelativePath("ui/playmats/celvanti_fastrova.jpg");

        Stage(root);
        Foils(root);
        Row(root);
        Hand(root);
        // The preview view is created before Visitor is added, as Visitor calls the static
        // CardPreviewView.Preview when it starts.
        CardPreviewView.Create(root);
        root.Add<Visitor>();
    }

    static CardDefinition Card(string number) => CardCatalog.ByNumber(number) ?? throw new InvalidDataException($"There is no card {number}.");

    static CardInstance Copy(string number) => new() { Definition = Card(number), Owner = Me };

    /// <summary>
    /// The slot carries position and size, counted from the lower-left corner, and the card is
    /// stretched to fill it. The caller binds the returned view, which shows no card of its own
    /// until then.
    /// </summary>
    static CardView Place(Node root, float x, float y, Vector2 size)
    {
        var slot = new Node("Slot", root).Place(Anchor.BottomLeft, new(x, y), size);
        var view = CardTemplate.Create(slot);
        view.Node.Stretch();
        return view;
    }

    /// <summary>
    /// Builds a stack on a fresh copy of the member and attaches the further numbers in the order
    /// given. Cheers and supports go the same way, since both are just card numbers here.
    /// </summary>
    static VeskamemStack Member(string number, int damage, bool resting, params string[] attached)
    {
        var stack = new VeskamemStack(Copy(number)) { DamageTaken = damage, Resting = resting };
        foreach (var card in attached) stack.Attached.Add(Copy(card));
        return stack;
    }

    /// <summary>
    /// Turns colours and counts into card numbers for Member: (White, 2), (Green, 1) gives the
    /// white cheer's number twice and then the green one's. A cheer without a colour is matched as
    /// Colorless. A colour that the catalogue lacks makes First throw.
    /// </summary>
    static string[] Cheers(params (CardColor Color, int Count)[] wanted) =>
    [
        .. wanted.SelectMany(cheer => Enumerable.Repeat(
            CardCatalog.All.First(card => card.CardType == CardType.Cheer && (card.Color ?? CardColor.Colorless) == cheer.Color).CardNumber!, cheer.Count)),
    ];

    /// <summary>The front row: damage and cheers, resting, selectable, an oshi, and her rival's members upside down.</summary>
    static void Stage(Node root)
    {
        const float Y = 820;
        // The crowded case: 3 + 1 + 12 = 16 cheers and one more card make 17 attached, with a
        // three-digit damage.
        Place(root, 320, Y, Front).BindStack(Member("qSD01-007", 160, false, [.. Cheers((CardColor.White, 3), (CardColor.Green, 1), (CardColor.Blue, 12)), "qSD01-018"]), faceDown: false);
        var playable = Place(root, 510, Y, Front);
        playable.BindStack(Member("qBP01-014", 0, false, Cheers((CardColor.Red, 2))), faceDown: false);
        playable.SetPlayable(true);
        Place(root, 700, Y, Front).BindStack(Member("qBP01-023", 30, true, Cheers((CardColor.White, 2))), faceDown: false);
        var chosen = Place(root, 940, Y, Front);
        chosen.BindStack(Member("qSD01-011", 10, false), faceDown: false);
        chosen.SetHighlighted(true);
        var oshi = Place(root, 1130, Y, Front);
        oshi.BindCard(Copy("qBP01-001"), faceDown: false);
        oshi.SetSpState(hasSp: true, used: false);
        var rival = Place(root, 1320, Y, Front);
        rival.BindStack(Member("qBP02-013", 60, false, Cheers((CardColor.Purple, 2), (CardColor.Yellow, 1))), faceDown: false);
        rival.UpsideDown();
        Place(root, 1510, Y, Front).BindBack(cheerBack: false, Me);
        var glowing = Place(root, 1700, Y, Front);
        glowing.BindCard(Copy("qBP02-017"), faceDown: false);
        glowing.SetGlow(new(1, 0.8f, 0.3f));
    }

    /// <summary>One card turning round, and what other finishes do in the same light.</summary>
    static void Foils(Node root)
    {
        (string Number, float Angle)[] cards =
        [
            ("qBP01-001", -12), ("qBP01-001", 0), ("qBP01-001", 12), ("qBP01-027", 14), ("qPR-001", -14),
            ("qBP01-014", -12), ("qBP01-014", 14), ("qSD01-007", 14), ("qBP01-001", 160),
        ];
        for (var i = 0; i < cards.Length; i++)
        {
            // Steps of 178 for cards 168 wide leave gaps of 10; the ninth card stands at 305 + 8 ×
            // 178 = 1729.
            var view = Place(root, 305 + i * 178, 560, new(168, 235));
            view.BindCard(Copy(cards[i].Number), faceDown: false);
            // The first three entries are the same card at -12, 0 and 12, so they differ in
            // nothing but the angle.
            view.SetPresentationFlip(cards[i].Angle);
        }
    }

    /// <summary>Piles and the back row.</summary>
    static void Row(Node root)
    {
        const float Y = 330;
        // The pile is given one card and a count; the other 49 cards need no instances.
        Place(root, 320, Y, Small).BindPile(Copy("qSD01-003"), 50, faceDown: true);
        Place(root, 450, Y, Small).BindPile(Copy(Cheers((CardColor.White, 1))[0]), 20, faceDown: true, cheerBack: true);
        Place(root, 580, Y, Small).BindPile(Copy("qSD01-018"), 7, faceDown: false);
        var life = Place(root, 720, Y, Small);
        life.BindCard(Copy("qSD01-003"), faceDown: true);
        life.Landscape();
        Place(root, 880, Y, Small).BindStack(Member("qSD01-009", 20, false, Cheers((CardColor.White, 1))), faceDown: false);
        Place(root, 1010, Y, Small).BindStack(Member("qBP01-025", 110, false, Cheers((CardColor.Green, 2), (CardColor.Red, 1))), faceDown: false);
        var resting = Place(root, 1160, Y, Small);
        resting.BindStack(Member("qBP01-012", 0, true, Cheers((CardColor.Green, 1))), faceDown: false);
        var usable = Place(root, 1330, Y, Small);
        usable.BindStack(Member("qBP02-012", 0, false), faceDown: false);
        usable.SetPlayable(true);
        var inspected = Place(root, 1460, Y, Small);
        inspected.BindCard(Copy("qSD01-016"), faceDown: false);
        inspected.SetInspectionEnabled(true);
        Place(root, 1590, Y, Small).BindCard(Copy("qSD01-020"), faceDown: false);
        Place(root, 1720, Y, Small).BindCard(Copy(Cheers((CardColor.Red, 1))[0]), faceDown: false);
    }

    /// <summary>A hand in which some cards can be played and one lies under the pointer.</summary>
    static void Hand(Node root)
    {
        string[] cards = ["qSD01-003", "qBP01-014", "qSD01-018", "qSD01-006", "qSD01-021", "qBP01-027", "qSD01-010"];
        for (var i = 0; i < cards.Length; i++)
        {
            // The cards of the hand go straight under the root without a slot, because each one's
            // own node is moved and rotated below.
            var view = CardTemplate.Create(root);
            view.BindCard(Copy(cards[i]), faceDown: false);
            view.Node.Place(Anchor.BottomLeft, default, new(150, 210));
            view.Node.Pivot = Anchor.Center;
            // The fan is built round index 3, the middle of seven cards: card 0 sits 15 lower and
            // is turned by 6, card 3 is highest and upright, card 6 is turned by -6. With another
            // number of cards, the 3 must change here, in the rotation and in the hover test.
            view.Node.Position = new(560 + i * 135, 150 - Math.Abs(i - 3) * 5);
            view.Node.Rotation = Rotation.Z((3 - i) * 2);
            view.SetHandPresentation(true);
            // Cards 1, 3 and 5 are playable, so the hovered card 3 shows both states at once.
            view.SetPlayable(i % 2 == 1);
            if (i == 3) view.Surface.SetHovered(true);
        }
    }

    /// <summary>Points at a card as soon as everything is there.</summary>
    sealed class Visitor : Component
    {
        /// <summary>
        /// Previews the definition together with a stack of the same number, so that damage and
        /// three cheers have something to appear on; the values match the rival's member in the
        /// front row.
        /// </summary>
        protected override void OnStarted() =>
            CardPreviewView.Preview(Card("qBP02-013"), Member("qBP02-013", 60, false, Cheers((CardColor.Purple, 2), (CardColor.Yellow, 1))));
    }
}
