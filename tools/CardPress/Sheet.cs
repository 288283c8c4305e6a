using VeskaTcg.Tools.CardPress.Brush;
using VeskaTcg.Tools.CardPress.Lettering;

namespace VeskaTcg.Tools.CardPress;

/// <summary>One picture to print: where it goes, how large it is, and a key that changes whenever its content does.</summary>
/// <param name="Light">One of thousands: a third is saved, and the smallest type reads as well.</param>
sealed record Sheet(string Path, int Width, int Height, string Key, Action<Easel, Letterer> Draw, bool Light = false);
