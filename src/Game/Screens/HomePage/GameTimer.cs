namespace Vantrel.Game.Screens.HomePage;

/// <summary>Marks a node as a screen's clock; it does nothing itself.</summary>
public sealed class GameTimer : Component;
