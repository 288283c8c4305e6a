namespace VeskaTcg.Engine.Core;

public enum CardColor { White, Green, Red, Blue, Purple, Yellow, Colorless }
