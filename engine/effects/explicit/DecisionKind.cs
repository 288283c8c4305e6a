namespace VeskaTcg.Engine.Cards;

public enum DecisionKind { Cards, YesNo, Number, Veskamem }
