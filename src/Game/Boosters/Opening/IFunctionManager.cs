namespace Vantrel.Game.Boosters.Opening;

/// <summary>The change that a booster makes to the game.</summary>
public interface IFunctionManager : IDisposable
{
    void Execute();
}
