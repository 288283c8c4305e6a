/*
 * Names the steps through which GameSetup moves, including its two endings.
 */
namespace VeskaTcg.Engine.Network.Setup;

public enum SetupStep { AwaitingDecks, AwaitingMulligan, ResolvingForcedRedraw, AwaitingInitialPlacement, Complete, Failed }
