namespace VeskaTcg.Platform;

/// <summary>On or off; a click changes it.</summary>
public sealed class Toggle : Control
{
    /// <summary>What is shown only while it is on.</summary>
    public Node? Mark
    {
        get;
        set
        {
            field = value;
            ShowMark();
        }
    }

    /// <summary>What a change does, by the player or by code.</summary>
    public Action<bool>? Changed { get; set; }

    public bool IsOn
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            ShowMark();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Shows a value without telling anybody.</summary>
    public void SetQuietly(bool on)
    {
        var changed = Changed;
        Changed = null;
        IsOn = on;
        Changed = changed;
    }

    protected internal override void OnClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Primary && IsUsable)
            IsOn = !IsOn;
    }

    void ShowMark()
    {
        if (Mark.IsAlive())
            Mark.Active = IsOn;
    }
}
