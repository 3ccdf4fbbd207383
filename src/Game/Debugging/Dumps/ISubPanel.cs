namespace Vantrel.Game.Debugging.Dumps;

/// <summary>A page of the <see cref="EnvironmentPanel"/>. It reads its values anew at every pass.</summary>
public interface ISubPanel
{
    string Title { get; }

    void DrawGUI(Gui gui);
}
