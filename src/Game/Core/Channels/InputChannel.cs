namespace Vantrel.Game.Core.Channels;

/// <summary>The click action of the board, live while the asset is loaded.</summary>
public sealed class InputChannel : SettingsAsset
{
    public ClickAction ClickAction { get; } = new();

    protected override void OnEnable() => ClickAction.Enable();

    protected override void OnDisable() => ClickAction.Disable();
}
