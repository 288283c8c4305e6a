namespace VeskaTcg.Platform;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
