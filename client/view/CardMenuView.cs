/*
 * Keeps the state of the card menu: Open replaces the options and makes this menu Current, and
 * Close empties them.
 */
using System.Numerics;
using VeskaTcg.Platform;

namespace VeskaTCG.View;

/// <summary>The small list of actions beside a clicked card.</summary>
public sealed class CardMenuView : Component
{
    public static CardMenuView? Current { get; private set; }

    public bool IsOpen { get; private set; }
    public IReadOnlyList<CardMenuOption> Options { get; private set; } = [];

    public void Open(string title, IReadOnlyList<CardMenuOption> options, Vector2 anchorPosition)
    {
        Options = options;
        IsOpen = true;
        Current = this;
    }

    public void Close()
    {
        // Current still points here afterwards, so IsOpen has to be asked as well.
        Options = [];
        IsOpen = false;
    }
}
