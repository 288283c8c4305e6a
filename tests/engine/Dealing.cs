using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine;

/// <summary>Gives cards to a player, in a test's words.</summary>
static class Dealing
{
    /// <summary>A card that lies nowhere yet.</summary>
    public static CardInstance Owns(this Player player, CardDefinition printed) => new() { Definition = printed, Owner = player };

    public static CardInstance Holds(this Player player, CardDefinition printed) => player.Hand.Put(player.Owns(printed));

    /// <summary>A further member, in the back.</summary>
    public static VeskamemStack Adds(this Player player, CardDefinition printed)
    {
        var stack = new VeskamemStack(player.Owns(printed));
        player.Stage.Back.Add(stack);
        return stack;
    }

    public static CardInstance Attach(this VeskamemStack stack, CardDefinition printed)
    {
        var card = stack.TopCard.Owner.Owns(printed);
        stack.Attached.Add(card);
        return card;
    }

    public static void Cheers(this VeskamemStack stack, params CardColor[] colors)
    {
        foreach (var color in colors) stack.Attach(Duel.Cheer(color));
    }

    public static CardInstance Put(this Zone<CardInstance> zone, CardInstance card)
    {
        zone.PlaceOnTop(card);
        return card;
    }
}
