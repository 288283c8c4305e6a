using VeskaTcg.Platform;

namespace VeskaTcg.Tests.Platform;

public class TextFieldTests : Fresh
{
    readonly TextField field;

    public TextFieldTests()
    {
        var box = Area(Screen, "Field", 100, 100, 300, 40);
        field = box.Add<TextField>();
        field.Label = new Node("Text", box).Stretch().Add<Label>(label => label.PointerTarget = false);
        field.Placeholder = new Node("Hint", box).Stretch().Add<Label>(label => label.Text = "Name");
    }

    // From the text "ab cd" with the caret at its end: what is done, and the text with | for the caret.
    [Theory]
    [InlineData("type:x", "ab cdx|")]
    [InlineData("Left type:x", "ab cx|d")]
    [InlineData("Home Delete", "|b cd")]
    [InlineData("Backspace Backspace", "ab |")]
    [InlineData("^Backspace", "ab |")]
    [InlineData("^Left ^Left type:x", "x|ab cd")]
    [InlineData("+Left +Left type:x", "ab x|")]
    [InlineData("+Home Backspace", "|")]
    [InlineData("^A ^X type:z ^V ^V", "zab cdab cd|")]
    [InlineData("^A Left type:x", "x|ab cd")]
    [InlineData("type:😀é Backspace", "ab cd😀|")]
    [InlineData("type:😀é Backspace Backspace", "ab cd|")]
    [InlineData("type:1\n2", "ab cd1 2|")]
    public void Keys_and_typing_edit_the_text(string actions, string expected)
    {
        field.Text = "ab cd";
        field.Focus();
        Do(actions);
        Input.Send(new TextEvent("|"));
        App.Step();
        Assert.Equal(expected, field.Text);
        Assert.Equal(expected, field.Label!.Text);
    }

    [Fact]
    public void Tab_goes_on_to_the_next_field_of_the_panel_and_round_again()
    {
        var second = Area(Screen, "Password", 100, 50, 300, 40).Add<TextField>();
        Area(Screen, "Closed", 100, 0, 300, 40).Add<TextField>(closed => closed.Interactable = false);
        field.Focus();
        Do("type:a Tab type:b Tab type:c +Tab type:d");
        Assert.Equal(("ac", "bd"), (field.Text, second.Text));
    }

    [Fact]
    public void Composed_text_is_shown_and_counts_only_when_it_is_accepted()
    {
        var changes = new List<string>();
        field.Text = "カード";
        field.Changed = changes.Add;
        field.Focus();
        Do("Left");
        Input.Send(new TextEvent("にほん", IsComposing: true, Caret: 3));
        Do("Backspace");
        Assert.Equal(("カード", "カーにほんド"), (field.Text, field.Label!.Text));
        Input.Send(new TextEvent("", IsComposing: true));
        Input.Send(new TextEvent("日本"));
        App.Step();
        Assert.Equal("カー日本ド", field.Text);
        Assert.Equal(["カー日本ド"], changes);
    }

    [Fact]
    public void A_limit_cuts_what_is_too_long_but_no_character_in_half()
    {
        field.Limit = 4;
        field.Focus();
        Do("type:abc type:😀 type:de");
        Assert.Equal("abcd", field.Text);
    }

    [Fact]
    public void The_keyboard_belongs_to_the_field_only_while_it_is_selected()
    {
        var ended = 0;
        string? submitted = null;
        field.Ended = _ => ended++;
        field.Submitted = text => submitted = text;
        Do("type:x");
        Assert.False(Keyboard.IsTyping);
        Assert.True(field.Placeholder!.Enabled);

        Input.Click(field.Node);
        Do("type:abc");
        Assert.True(Keyboard.IsTyping && field.IsEditing && !field.Placeholder.Enabled);
        Assert.True(field.Node.ScreenRect().Contains(Keyboard.TypingArea.Center));
        Do("Enter type:x");
        Assert.Equal(("abc", "abc", 1, false), (field.Text, submitted, ended, Keyboard.IsTyping));
    }

    [Fact]
    public void A_field_that_was_hidden_while_typing_can_be_typed_in_again()
    {
        field.Focus();
        field.Node.Active = false;
        Assert.False(Keyboard.IsTyping);
        field.Node.Active = true;
        Do("type:x");
        field.Focus();
        Do("type:y");
        Assert.Equal("y", field.Text);
    }

    [Fact]
    public void A_masked_field_shows_dots_and_gives_nothing_to_the_clipboard()
    {
        field.Masked = true;
        field.Text = "geheim";
        field.Focus();
        Do("^A ^C");
        Assert.Equal(("••••••", ""), (field.Label!.Text, App.Clipboard.Text));
    }

    [Fact]
    public void A_click_puts_the_caret_there_and_a_double_click_takes_the_word()
    {
        field.Text = "one two";
        field.Focus();
        var label = field.Label!;
        var gap = label.Node.ToScreenPoint(label.CaretAt(5).Center);
        Input.Press(gap);
        Input.Release(gap);
        Do("type:X");
        Assert.Equal("one tXwo", field.Text);
        for (var i = 0; i < 2; i++)
        {
            Input.Press(gap);
            Input.Release(gap);
        }
        Do("type:2");
        Assert.Equal("one 2", field.Text);
    }

    // A letter at a time, this would take minutes.
    [Fact]
    public void A_long_pasted_text_is_marked_in_one_go()
    {
        field.Label!.HorizontalOverflow = HorizontalOverflow.Overflow;
        field.Text = new string('a', 200_000);
        field.Focus();
        Do("^A");
        Renderer.Capture();
        Assert.Single(field.Label.AreasBetween(0, field.Text.Length));
    }

    /// <summary>Keys by name, with ^ for the command key and + for shift, and "type:" before text.</summary>
    static void Do(string actions)
    {
        foreach (var action in actions.Split(' '))
        {
            if (action.StartsWith("type:"))
                Input.Send(new TextEvent(action[5..]));
            else
                Input.Send(new KeyEvent(Enum.Parse<Key>(action.TrimStart('^', '+')), Modifiers:
                    (action.Contains('^') ? KeyModifiers.Command : 0) | (action.Contains('+') ? KeyModifiers.Shift : 0)));
        }
        App.Step();
    }
}
