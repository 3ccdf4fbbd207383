namespace Vantrel.Game.Logic.Phases;

/// <summary>The scene starts. What the logic returns is disposed when the scene ends.</summary>
public interface IRegister : ILogic
{
    IDisposable OnRegister();
}
