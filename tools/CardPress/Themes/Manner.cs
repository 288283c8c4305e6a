namespace VeskaTcg.Tools.CardPress.Themes;

/// <summary>How a theme's corners are cut and what grows along its edges.</summary>
enum Manner
{
    /// <summary>Round, with strings of pearls.</summary>
    Pearls,

    /// <summary>Round, with tendrils and leaves.</summary>
    Vines,

    /// <summary>Bevelled, with blades.</summary>
    Blades,

    /// <summary>Hollowed, with stepped rules and diamonds.</summary>
    Regalia,

    /// <summary>Round and pointed in turn, with feathers.</summary>
    Plumes,

    /// <summary>Round, with tentacles.</summary>
    Tentacles,
}
