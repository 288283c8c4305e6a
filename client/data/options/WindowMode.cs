/*
 * Lists the window modes, which GameOptions stores by number: keep their order.
 */
namespace VeskaTCG.Settings;

public enum WindowMode { Windowed, Borderless, Fullscreen }
