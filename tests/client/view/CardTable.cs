using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.View;

namespace VeskaTcg.Tests.Client.View;

/// <summary>A screen with pictures for a few cards, and two players who own them.</summary>
public abstract class CardTable
{
    protected CardTable()
    {
        foreach (var (name, color) in new[] { ("images/ari.png", SkiaSharp.SKColors.Red), ("images/bel.png", SkiaSharp.SKColors.Blue), ("cardback.jpg", SkiaSharp.SKColors.Gray), ("cheerback.png", SkiaSharp.SKColors.Pink), ("ui/sleeves/dolu-vol35.png", SkiaSharp.SKColors.Green) })
            Files.Write(name, Texture.Paint(63, 88, canvas => canvas.Clear(color)).ToPng());
        foreach (var value in DamageMarkers.Values)
            Files.Write($"ui/marker_{value}.png", Texture.Paint(40, 20, canvas => canvas.Clear()).ToPng());
        Screen = new Node("Screen");
        Screen.Add<Canvas>();
        State = new() { Player1 = Me, Player2 = Rival };
    }

    protected GameFiles Files { get; } = new();
    protected Node Screen { get; }
    protected Player Me { get; } = new() { Name = "Me" };
    protected Player Rival { get; } = new() { Name = "Rival" };
    protected GameState State { get; }

    protected CardDefinition Ari { get; } = new() { Id = 1, CardNumber = "x-001", Name = "Ari", CardType = CardType.Veskamem, Hp = 100, Rarity = "RR", ImagePath = "images/ari.png" };
    protected CardDefinition Bel { get; } = new() { Id = 2, CardNumber = "x-002", Name = "Bel", CardType = CardType.Veskamem, Hp = 100, Rarity = "C", ImagePath = "images/bel.png" };

    protected static CardDefinition Cheer(CardColor? color) => new() { Id = 10, Name = "Cheer", CardType = CardType.Cheer, Color = color };

    protected static CardDefinition Support { get; } = new() { Id = 20, Name = "Fan", CardType = CardType.Support, SupportSubtype = SupportSubtype.Fan };

    protected static CardInstance Copy(CardDefinition card, Player owner) => new() { Definition = card, Owner = owner };

    protected static VeskamemStack Member(CardInstance card, params CardDefinition[] attached)
    {
        var stack = new VeskamemStack(card);
        foreach (var other in attached) stack.Attached.Add(Copy(other, card.Owner));
        return stack;
    }

    protected CardView NewView(float width = 100, float height = 140)
    {
        var view = CardTemplate.Create(Screen);
        view.Node.Size = new(width, height);
        return view;
    }

    /// <summary>Lets frames pass until the pictures that were asked for are there.</summary>
    protected static void Settle(Func<bool> done) => Frames.Until(done, seconds: 0.001);
}
