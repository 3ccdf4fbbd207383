namespace Vantrel.Game.Debugging.Windows;

/// <summary>Shows the waiting alerts, and closes itself after the last one.</summary>
public sealed class AlertWindow : WindowDelegate
{
    public const int Id = 667;

    public AlertsManager AlertsManager { get; } = new();

    public override int WindowId => Id;

    public override string WindowTitle => "注意";

    protected override void LayoutWindow(Gui gui) => AlertsManager.DrawAlertMessage(gui);
}
