namespace VeskaTcg.Platform;

/// <summary>The one way out for all sound.</summary>
public static class Speaker
{
    static ISoundDevice device = new SilentDevice();

    /// <summary>Silent until a window brings the real one.</summary>
    public static ISoundDevice Device
    {
        get => device;
        set
        {
            value.Volume = device.Volume;
            value.Paused = device.Paused;
            device = value;
        }
    }

    /// <summary>Of everything together, from 0 to 1.</summary>
    public static float Volume { get => device.Volume; set => device.Volume = Math.Clamp(value, 0, 1); }

    /// <summary>Holds everything that plays where it is.</summary>
    public static bool Paused { get => device.Paused; set => device.Paused = value; }
}
