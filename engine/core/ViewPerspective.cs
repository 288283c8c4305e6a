namespace VeskaTcg.Engine.Core;

/// <summary>Through whose eyes a match is looked at.</summary>
public enum ViewPerspective { Seat0, Seat1, AiSeat0, AiSeat1, Spectator, ManualTesting }
