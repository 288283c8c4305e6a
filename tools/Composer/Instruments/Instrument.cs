using VeskaTcg.Tools.Composer.Sound;

namespace VeskaTcg.Tools.Composer.Instruments;

/// <summary>Puts one note onto a tape.</summary>
/// <param name="tape">Where it is heard.</param>
/// <param name="at">When, in seconds.</param>
/// <param name="seconds">How long it is held.</param>
/// <param name="pitch">Its frequency.</param>
/// <param name="force">How hard it is played, 0 to 1.</param>
/// <param name="pan">From -1, left, to 1, right.</param>
delegate void Instrument(Tape tape, double at, double seconds, double pitch, double force, double pan);
