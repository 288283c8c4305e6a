using SDL;

namespace VeskaTcg.Platform;

/// <summary>The keyboard's keys by the names that the platform gives them.</summary>
static class SdlKeys
{
    static readonly Dictionary<SDL_Keycode, Key> Known = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_TAB] = Key.Tab,
        [SDL_Keycode.SDLK_SPACE] = Key.Space,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
        [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_INSERT] = Key.Insert,
        [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_UP] = Key.Up,
        [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp,
        [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_AC_BACK] = Key.Back,
    };

    static SdlKeys()
    {
        for (var i = 0; i < 26; i++) Known[(SDL_Keycode)((uint)SDL_Keycode.SDLK_A + i)] = Key.A + i;
        for (var i = 0; i < 10; i++) Known[(SDL_Keycode)((uint)SDL_Keycode.SDLK_0 + i)] = Key.Digit0 + i;
        for (var i = 0; i < 12; i++) Known[(SDL_Keycode)((uint)SDL_Keycode.SDLK_F1 + i)] = Key.F1 + i;
    }

    public static Key Find(SDL_Keycode code) => Known.GetValueOrDefault(code);

    public static KeyModifiers Modifiers(SDL_Keymod held)
    {
        var command = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;
        var found = KeyModifiers.None;
        if ((held & SDL_Keymod.SDL_KMOD_SHIFT) != 0) found |= KeyModifiers.Shift;
        if ((held & command) != 0) found |= KeyModifiers.Command;
        if ((held & SDL_Keymod.SDL_KMOD_ALT) != 0) found |= KeyModifiers.Alt;
        return found;
    }
}
