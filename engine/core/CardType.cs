/*
 * Sorts cards into four kinds; an unset CardType reads as OshiVeskamem.
 */
namespace VeskaTcg.Engine.Core;

public enum CardType { OshiVeskamem, Veskamem, Support, Cheer }
