/*
 * Gives each modifier its own bit, so Shift with Command is 3.
 */
namespace VeskaTcg.Platform;

[Flags]
public enum KeyModifiers
{
    None = 0,
    Shift = 1,
    Command = 2,
    Alt = 4,
}
