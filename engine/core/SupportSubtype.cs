/*
 * Lists the support subtypes; None is 0, the default value.
 */
namespace VeskaTcg.Engine.Core;

public enum SupportSubtype { None, Item, Event, Staff, Tool, Mascot, Fan }
