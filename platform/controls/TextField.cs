using System.Numerics;

namespace VeskaTcg.Platform;

/// <summary>Lets the player type. It edits while it is the selected element.</summary>
public sealed class TextField : Control
{
    readonly TextEditing editing = new();
    TextMarks? marks;
    string composed = "";
    int composedCaret;
    Vector2? labelHome;

    /// <summary>Where the text is shown: a label that fills the part of the field that is left for it.</summary>
    public Label? Label
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Shown while the field is empty.</summary>
    public Drawable? Placeholder
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>The most characters; 0 is no limit.</summary>
    public int Limit { get => editing.Limit; set => editing.Limit = value; }

    /// <summary>Whether Enter begins a new line instead of ending the typing.</summary>
    public bool Multiline { get => editing.Multiline; set => editing.Multiline = value; }

    /// <summary>Shows dots, and lets nothing be copied out.</summary>
    public bool Masked
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public Color CaretColor { get; set; } = Color.White;

    public Color SelectionColor { get; set; } = new(0.4f, 0.65f, 1, 0.45f);

    /// <summary>What a change of the text does, by the player or by code.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>What Enter does in a field of one line.</summary>
    public Action<string>? Submitted { get; set; }

    /// <summary>What happens when the player stops typing, for whatever reason.</summary>
    public Action<string>? Ended { get; set; }

    /// <summary>Whether the keyboard writes here.</summary>
    public bool IsEditing { get; private set; }

    public string Text
    {
        get => editing.Text;
        set
        {
            var before = editing.Text;
            SetQuietly(value);
            if (editing.Text != before)
                Changed?.Invoke(editing.Text);
        }
    }

    internal bool HasSelection => editing.HasSelection && composed.Length == 0;

    internal (int Start, int End) Marked =>
        composed.Length > 0 ? (editing.Start, editing.Start + composed.Length) : (editing.Start, editing.End);

    internal int ShownCaret => composed.Length > 0 ? editing.Start + composedCaret : editing.Caret;

    internal bool IsComposing => composed.Length > 0;

    /// <summary>When the caret last moved; from then on it blinks.</summary>
    internal double LastMove { get; private set; }

    /// <summary>Shows a text without telling anybody.</summary>
    public void SetQuietly(string? text)
    {
        composed = "";
        editing.Replace(text ?? "");
        Show();
    }

    /// <summary>Takes the keyboard, with the caret at the end.</summary>
    public void Focus()
    {
        if (IsUsable)
            Selection.Select(Node);
    }

    /// <summary>Gives the keyboard back.</summary>
    public void Unfocus()
    {
        if (IsEditing)
            Selection.Clear();
    }

    protected internal override void OnSelected()
    {
        base.OnSelected();
        if (!IsUsable)
            return;
        IsEditing = Keyboard.IsTyping = true;
        Show();
    }

    protected internal override void OnDeselected()
    {
        base.OnDeselected();
        StopEditing();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        StopEditing();
    }

    protected internal override void OnText(TextEvent text)
    {
        if (!IsEditing)
            return;
        if (text.IsComposing)
        {
            composed = text.Text;
            composedCaret = Math.Clamp(text.Caret, 0, composed.Length);
            Show();
            return;
        }
        composed = "";
        Edit(text.Text, static (editing, typed) => editing.Insert(typed));
    }

    protected internal override void OnKey(KeyEvent key)
    {
        // While something is being composed the keys belong to the input method.
        if (!IsEditing || IsComposing)
            return;
        switch (key.Key)
        {
            case Key.Left: Edit(key, static (editing, key) => editing.Left(key.Shift, key.Command)); break;
            case Key.Right: Edit(key, static (editing, key) => editing.Right(key.Shift, key.Command)); break;
            case Key.Up when Multiline: MoveLine(1, key.Shift); break;
            case Key.Down when Multiline: MoveLine(-1, key.Shift); break;
            case Key.Home: Edit(key, static (editing, key) => editing.LineStart(key.Shift)); break;
            case Key.End: Edit(key, static (editing, key) => editing.LineEnd(key.Shift)); break;
            case Key.Backspace: Edit(key, static (editing, key) => editing.Backspace(key.Command)); break;
            case Key.Delete: Edit(key, static (editing, key) => editing.Delete(key.Command)); break;
            case Key.A when key.Command: Edit(key, static (editing, _) => editing.SelectAll()); break;
            case Key.C when key.Command: Copy(); break;
            case Key.X when key.Command && Copy(): Edit("", static (editing, text) => editing.Insert(text)); break;
            case Key.V when key.Command: Edit(App.Clipboard.Text, static (editing, text) => editing.Insert(text)); break;
            case Key.Tab: FieldAfter(key.Shift ? -1 : 1)?.Focus(); break;
            case Key.Enter when Multiline: Edit("\n", static (editing, text) => editing.Insert(text)); break;
            case Key.Enter:
                Submitted?.Invoke(Text);
                Unfocus();
                break;
        }
    }

    protected internal override void OnPress(PointerEvent pointer)
    {
        base.OnPress(pointer);
        if (!IsEditing || pointer.Button != PointerButton.Primary || IndexAt(pointer.Position) is not { } index)
            return;
        if (pointer.ClickCount > 1 && !Masked)
            Edit(index, static (editing, index) => editing.SelectWordAt(index));
        else
            Edit(index, static (editing, index) => editing.MoveTo(index));
    }

    protected internal override void OnDrag(PointerEvent pointer)
    {
        if (IsEditing && pointer.Button == PointerButton.Primary && IndexAt(pointer.Position) is { } index)
            Edit(index, static (editing, index) => editing.MoveTo(index, select: true));
    }

    protected internal override void OnLateUpdate()
    {
        if (!IsEditing || !Label.IsAlive())
            return;
        KeepCaretInView(Label);
        var caret = Label.CaretAt(ShownCaret);
        var lower = Label.Node.ToScreenPoint(caret.Min);
        Keyboard.TypingArea = Rect.Between(lower, Vector2.Max(lower, Label.Node.ToScreenPoint(caret.Max)));
    }

    /// <summary>The field before or after this one on the same panel.</summary>
    TextField? FieldAfter(int step)
    {
        for (var around = Node.Parent; around is not null; around = around.Parent)
        {
            var fields = around.GetAllInChildren<TextField>().Where(static field => field.IsUsable).ToList();
            if (fields.Count > 1) return fields[(fields.IndexOf(this) + step + fields.Count) % fields.Count];
            if (around.Get<Canvas>() is not null) break;
        }
        return null;
    }

    void StopEditing()
    {
        if (!IsEditing)
            return;
        IsEditing = Keyboard.IsTyping = false;
        composed = "";
        editing.MoveTo(editing.Caret);
        if (labelHome is { } home && Label.IsAlive())
            Label.Node.Position = home;
        Show();
        Ended?.Invoke(Text);
    }

    void Edit<T>(T with, Action<TextEditing, T> change)
    {
        var before = editing.Text;
        change(editing, with);
        Show();
        if (editing.Text != before)
            Changed?.Invoke(editing.Text);
    }

    bool Copy()
    {
        if (!editing.HasSelection || Masked)
            return false;
        App.Clipboard.Text = editing.Selected;
        return true;
    }

    void MoveLine(int up, bool select)
    {
        if (!Label.IsAlive())
            return;
        var caret = Label.CaretAt(editing.Caret);
        var index = Label.IndexAt(caret.Center + new Vector2(0, up * caret.Height));
        Edit((index, select), static (editing, to) => editing.MoveTo(to.index, to.select));
    }

    int? IndexAt(Vector2 screenPoint) =>
        Label.IsAlive() && composed.Length == 0 && Label.Node.TryLocalPoint(screenPoint, out var local) ? Label.IndexAt(local) : null;

    void Show()
    {
        LastMove = Clock.UnscaledTime;
        var text = composed.Length > 0 ? editing.Text[..editing.Start] + composed + editing.Text[editing.End..] : editing.Text;
        if (Placeholder.IsAlive())
            Placeholder.Enabled = text.Length == 0;
        if (!Label.IsAlive())
            return;
        Label.RichText = false;
        Label.Text = Masked ? new string('•', text.Length) : text;
        if (IsEditing && !marks.IsAlive())
            marks = Label.Node.Add<TextMarks>(added => (added.Field, added.PointerTarget) = (this, false));
    }

    /// <summary>Moves the label under its window when the text is longer than the field.</summary>
    void KeepCaretInView(Label label)
    {
        if (label.Node.Parent is not { } window)
            return;
        labelHome ??= label.Node.Position;
        var caret = label.CaretAt(ShownCaret);
        var shift = label.Node.Position - labelHome.Value;
        if (Multiline)
            shift.Y = Shift(shift.Y, caret.Y, caret.Max.Y, label.Node.Rect.Y, label.Node.Rect.Max.Y);
        else
            shift.X = Shift(shift.X, caret.X, caret.Max.X + 1, label.Node.Rect.X, label.Node.Rect.Max.X);
        label.Node.Position = labelHome.Value + shift;
    }

    /// <summary>The least shift that brings what lies between two points between the two edges.</summary>
    static float Shift(float shift, float from, float to, float edge, float end)
    {
        if (to - from > end - edge)
            return 0;
        return from + shift < edge ? edge - from : to + shift > end ? end - to : shift;
    }
}
