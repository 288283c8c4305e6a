/*
 * Fills a canvas with 60 card views bound to real match objects, in a fixed mixture of sizes,
 * damage and highlights. Everything is built in the constructor; Measure then times only the step
 * and the drawing of a frame and presents it afterwards.
 */
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Data;
using VeskaTCG.View;

namespace VeskaTcg.Bench;

/// <summary>The program's own time for 60 cards of a match: with shadows and cheers, some lit, damaged or shining in a hand.</summary>
[Figure("cards.frame", "ms")]
sealed class CardTableFrame : Benchmark
{
    const int Cards = 60;

    readonly SdlWindow window;

    public CardTableFrame()
    {
        window = new SdlWindow("Bench", 1920, 1080, offscreen: true) { VSync = false };
        App.Begin(new Services { Screen = window.Screen, Window = window, Folders = new(Path.GetTempPath(), Path.Combine(AppContext.BaseDirectory, "content")) });
        var root = new Node("Root");
        root.Add<Canvas>();
        var owner = new Player();
        // The loop below takes one definition for each view, so the catalogue must hold at least
        // 60 that fit; with fewer, members[i] throws.
        var members = CardCatalog.All.Where(card => card is { CardType: CardType.Veskamem, Rarity: "R" or "RR" or "U" }).Take(Cards).ToList();
        var cheer = CardCatalog.All.First(card => card.CardType == CardType.Cheer);
        for (var i = 0; i < Cards; i++)
        {
            var view = CardTemplate.Create(root);
            // The same grid of twelve columns as in CardFrame, with every third card larger.
            view.Node.Place(Anchor.Center, new(-880 + i % 12 * 160, 400 - i / 12 * 200), i % 3 == 0 ? new(130, 182) : new(100, 140));
            // Damage goes round in fours: 0, 30, 60, 90, then 0 again.
            var stack = new VeskamemStack(new CardInstance { Definition = members[i], Owner = owner }) { DamageTaken = i % 4 * 30 };
            stack.Attached.Add(new CardInstance { Definition = cheer, Owner = owner });
            view.BindStack(stack, faceDown: false);
            view.SetPlayable(i % 5 == 0);
            // Only the first eight cards are shown as a hand.
            view.SetHandPresentation(i < 8);
            // Without the press there are no pictures; these cost just as much.
            if (view.Art.Sprite is null) CardArtBinding.Clear(view.Art);
            (view.Art.Sprite, view.Art.Enabled) = (new(CardFrame.Art(i)), true);
            view.NameText.Node.Active = false;
            view.Surface.Bind(members[i], hidden: false);
        }
    }

    public override double Measure()
    {
        // Presenting stays outside, so that handing over the picture does not count as the
        // program's own time.
        var own = Milliseconds(() =>
        {
            App.Step();
            window.Draw();
        });
        window.Present();
        return own;
    }

    public override void Dispose() => window.Dispose();
}
