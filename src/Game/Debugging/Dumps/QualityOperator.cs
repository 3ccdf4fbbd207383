/*
 * Labels the current quality level and moves it one step per press; the label is made before the
 * buttons are handled, so it shows the new level at the next pass.
 */
namespace Vantrel.Game.Debugging.Dumps;

/// <summary>Steps through the quality levels, for this run.</summary>
public sealed class QualityOperator : ISubPanel
{
    public string Title => "美术品质";

    public void DrawGUI(Gui gui)
    {
        var limit = Quality.Level == 0 ? " [最低]" : Quality.Level == Quality.HighestLevel ? " [最高]" : "";
        gui.Label("Quality Information");
        gui.Label($"图形质量：{Quality.Name}{limit}");
        if (gui.Button("降低一级图形质量"))
            Quality.Level--;
        if (gui.Button("提升一级图形质量"))
            Quality.Level++;
    }
}
