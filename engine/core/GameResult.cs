/*
 * Names how a match stands; Ongoing comes first and is the default.
 */
namespace VeskaTcg.Engine.Core;

public enum GameResult { Ongoing, Player1Wins, Player2Wins, Draw }
