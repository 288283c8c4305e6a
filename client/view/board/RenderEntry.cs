using VeskaTcg.Engine.Core;

namespace VeskaTCG.View;

/// <summary>One drawn place of the board, with what its card showed last.</summary>
sealed class RenderEntry(CardView view)
{
    readonly List<CardInstance> attached = [];
    Shown shown;
    bool bound;

    public CardView View { get; } = view;
    public CardInstance? Card => shown.Card;
    public VeskamemStack? Stack => shown.Stack;

    /// <summary>How many cards a pile shows.</summary>
    public int Count
    {
        get => shown.Count;
        set => shown = shown with { Count = value };
    }

    /// <summary>The card has to be laid out and bound again.</summary>
    public bool NeedsPose { get; set; } = true;

    /// <summary>A render wanted to change the card while an animation owned it.</summary>
    public bool Deferred { get; set; }

    /// <summary>Names the card that flies here before the board draws it.</summary>
    public void Expect(CardInstance card)
    {
        shown = shown with { Card = card };
        NeedsPose = true;
    }

    /// <summary>Takes note of what is to be shown. True when the card must be bound again.</summary>
    public bool Update(CardInstance? card, VeskamemStack? stack, bool faceDown, bool cheerBack, int count)
    {
        if (View.IsPresentationBusy)
        {
            Deferred = true;
            return false;
        }
        Deferred = false;
        View.PresentationKey = card is null ? null : $"card:{card.InstanceId}";
        var now = new Shown(card, stack, faceDown, cheerBack, count, stack?.Resting ?? false, stack?.DamageTaken ?? 0, stack?.EffectiveHp ?? 0);
        if (bound && !NeedsPose && now == shown && SameAttached(stack)) return false;
        shown = now;
        (bound, NeedsPose) = (true, false);
        attached.Clear();
        if (stack is not null) attached.AddRange(stack.Attached);
        return true;
    }

    bool SameAttached(VeskamemStack? stack)
    {
        if (attached.Count != (stack?.Attached.Count ?? 0)) return false;
        for (var i = 0; i < attached.Count; i++)
            if (attached[i] != stack!.Attached[i])
                return false;
        return true;
    }

    readonly record struct Shown(
        CardInstance? Card, VeskamemStack? Stack, bool FaceDown, bool CheerBack, int Count, bool Resting, int Damage, int Hp);
}
