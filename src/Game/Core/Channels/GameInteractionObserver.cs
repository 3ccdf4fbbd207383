using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Core.Channels;

/// <summary>The side of the four interaction streams on which the input logic reports what the pointer has hit.</summary>
public sealed class GameInteractionObserver : SettingsAsset
{
    public GameObjectSubject ClickGameObject { get; set; } = new();

    public GameObjectSubject ClickUIObject { get; set; } = new();

    public GameObjectSubject PressGameObject { get; set; } = new();

    public GameObjectSubject PressUIObject { get; set; } = new();
}
