namespace Vantrel.Game.Debugging.Windows;

/// <summary>A window that is called once in every frame.</summary>
public interface IFrameHandler
{
    void DoFrame();
}
