namespace VeskaTcg.Platform;

/// <summary>A value between two ends, set by pulling a handle from left to right.</summary>
public sealed class Slider : Control
{
    float value;

    public float Min { get; set => SetEnd(ref field, value); }

    public float Max { get; set => SetEnd(ref field, value); } = 1;

    public bool WholeNumbers { get; set; }

    /// <summary>Follows the value from left to right within its parent.</summary>
    public Node? Handle
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Covers its parent from the left edge to the value.</summary>
    public Node? Fill
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>What a change does, by the player or by code.</summary>
    public Action<float>? Changed { get; set; }

    public float Value
    {
        get => value;
        set
        {
            if (Take(value))
                Changed?.Invoke(this.value);
        }
    }

    float Share => Max > Min ? (value - Min) / (Max - Min) : 0;

    /// <summary>Shows a value without telling anybody.</summary>
    public void SetQuietly(float value) => Take(value);

    protected internal override void OnPress(PointerEvent pointer)
    {
        base.OnPress(pointer);
        Follow(pointer);
    }

    protected internal override void OnDrag(PointerEvent pointer) => Follow(pointer);

    void Follow(PointerEvent pointer)
    {
        var track = Handle?.Parent ?? Node;
        if (pointer.Button != PointerButton.Primary || !IsUsable || track.Width <= 0 || !track.TryLocalPoint(pointer.Position, out var local))
            return;
        Value = Min + (Max - Min) * Math.Clamp((local.X - track.Rect.X) / track.Width, 0, 1);
    }

    bool Take(float wanted)
    {
        wanted = Math.Clamp(WholeNumbers ? MathF.Round(wanted) : wanted, Min, Math.Max(Min, Max));
        if (float.IsNaN(wanted) || wanted == value)
            return false;
        value = wanted;
        Show();
        return true;
    }

    void SetEnd(ref float end, float to)
    {
        end = to;
        Value = value;
        Show();
    }

    void Show()
    {
        if (Handle.IsAlive())
        {
            Handle.AnchorMin = Handle.AnchorMin with { X = Share };
            Handle.AnchorMax = Handle.AnchorMax with { X = Share };
        }
        if (Fill.IsAlive())
        {
            Fill.AnchorMin = Fill.AnchorMin with { X = 0 };
            Fill.AnchorMax = Fill.AnchorMax with { X = Share };
        }
    }
}
