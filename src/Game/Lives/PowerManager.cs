namespace Vantrel.Game.Lives;

// INTERIM
public sealed class PowerManager
{
    public static PowerManager Instance { get; } = new();

    public void IncrementForGameWin() { }
}
