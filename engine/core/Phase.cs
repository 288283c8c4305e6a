/*
 * Lists the phases in order, Reset being 0 and End 5.
 */
namespace VeskaTcg.Engine.Core;

public enum Phase { Reset, Draw, Cheer, Main, Performance, End }
