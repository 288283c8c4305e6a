namespace VeskaTcg.Engine.Core;

public enum BloomLevel { None, Debut, First, Second, Spot }
