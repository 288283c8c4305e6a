/*
 * Numbers the buttons from 0, for use as bit positions and indexes.
 */
namespace VeskaTcg.Platform;

public enum PointerButton
{
    Primary,
    Secondary,
    Middle,
}
