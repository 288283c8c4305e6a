using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace VeskaTcg.Platform;

public sealed unsafe partial class SdlWindow
{
    readonly List<SDL_FingerID> fingers = [];
    Rect typingArea;

    /// <summary>Hands everything that has happened since the last call to the platform, in its order.</summary>
    void ReadEvents()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) Read(happened);
        FollowTyping();
        (Sound as SdlSound)?.Feed();
    }

    void Read(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
            // On a Mac the player's own keys say it; elsewhere only a system that won't wait for an answer.
            case SDL_EventType.SDL_EVENT_QUIT when OperatingSystem.IsMacOS():
                App.Close();
                break;
            case SDL_EventType.SDL_EVENT_QUIT:
                App.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                isStale = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                App.HasFocus = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                App.HasFocus = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_SAFE_AREA_CHANGED:
                FitScreen();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Input.Leave();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.Move(ToScreen(happened.motion.x, happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when Button(happened.button.Button) is { } down:
                Input.Press(ToScreen(happened.button.x, happened.button.y), down);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when Button(happened.button.Button) is { } up:
                Input.Release(ToScreen(happened.button.x, happened.button.y), up);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Scroll(new(happened.wheel.x, happened.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Input.Press(Touch(happened.tfinger), pointer: Finger(happened.tfinger.fingerID));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Input.Move(Touch(happened.tfinger), Finger(happened.tfinger.fingerID));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                Input.Release(Touch(happened.tfinger), pointer: Finger(happened.tfinger.fingerID));
                Lift(happened.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Input.Leave(Finger(happened.tfinger.fingerID));
                Lift(happened.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Input.Send(new KeyEvent(SdlKeys.Find(happened.key.key), happened.key.down, SdlKeys.Modifiers(happened.key.mod), happened.key.repeat));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Send(new TextEvent(happened.text.GetText() ?? ""));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.Send(new TextEvent(happened.edit.GetText() ?? "", IsComposing: true, Math.Max(0, happened.edit.start)));
                break;
        }
    }

    /// <summary>Opens and closes the input method as text fields come and go, and shows it where they are.</summary>
    void FollowTyping()
    {
        if (Keyboard.IsTyping != SDL_TextInputActive(window))
        {
            if (Keyboard.IsTyping) SDL_StartTextInput(window);
            else SDL_StopTextInput(window);
        }
        if (!Keyboard.IsTyping || Keyboard.TypingArea == typingArea) return;
        typingArea = Keyboard.TypingArea;
        var area = new SDL_Rect
        {
            x = (int)(typingArea.X / Density),
            y = (int)((Screen.Height - typingArea.Max.Y) / Density),
            w = (int)(typingArea.Width / Density),
            h = (int)(typingArea.Height / Density),
        };
        SDL_SetTextInputArea(window, &area, 0);
    }

    static PointerButton? Button(SDLButton button) => button switch
    {
        SDLButton.SDL_BUTTON_LEFT => PointerButton.Primary,
        SDLButton.SDL_BUTTON_RIGHT => PointerButton.Secondary,
        SDLButton.SDL_BUTTON_MIDDLE => PointerButton.Middle,
        _ => null,
    };

    Vector2 Touch(in SDL_TouchFingerEvent finger) =>
        new(finger.x * Screen.Width, (1 - finger.y) * Screen.Height);

    /// <summary>Fingers count from 0, and one that is lifted leaves its number to the next.</summary>
    int Finger(SDL_FingerID id)
    {
        var number = fingers.IndexOf(id);
        if (number >= 0) return number;
        number = fingers.IndexOf(default);
        if (number < 0)
        {
            number = fingers.Count;
            fingers.Add(id);
        }
        fingers[number] = id;
        return number;
    }

    void Lift(SDL_FingerID id)
    {
        var number = fingers.IndexOf(id);
        if (number >= 0) fingers[number] = default;
    }
}
