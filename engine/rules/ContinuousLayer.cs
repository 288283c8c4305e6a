namespace VeskaTcg.Engine.Abilities;

public enum ContinuousLayer { AbilityGrantOrToggle = 1, NonNumeric = 2, Numeric = 3 }
