namespace Vantrel.Game.Screens.HomePage;

/// <summary>Marks a node as a screen's clock; it does nothing itself. Nothing in the game uses it.</summary>
public sealed class GameTimer : Component;
