using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Core.Channels;

/// <summary>
/// The four streams into which the input logic reports what was clicked or pressed. Listeners use
/// <see cref="ObservableGameInteraction"/>.
/// </summary>
public sealed class GameInteractionObserver : SettingsAsset
{
    public GameObjectSubject ClickGameObject { get; set; } = new();

    public GameObjectSubject ClickUIObject { get; set; } = new();

    public GameObjectSubject PressGameObject { get; set; } = new();

    public GameObjectSubject PressUIObject { get; set; } = new();
}
