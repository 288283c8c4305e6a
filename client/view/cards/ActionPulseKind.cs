namespace VeskaTCG.View;

/// <summary>The shapes of light that go with actions on the board.</summary>
public enum ActionPulseKind { Charge = 0, Impact = 1, Travel = 2, ContactShadow = 3, Gift = 4, Collab = 5 }
