using R3;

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

/// <summary>Passes on a node, or null for "none".</summary>
public sealed class GameObjectSubject : ScriptableSubject<Node?>;

/// <summary>Lets others listen to the clicks and presses that are reported to a <see cref="GameInteractionObserver"/>.</summary>
public sealed class ObservableGameInteraction(GameInteractionObserver source) : SettingsAsset
{
    public Observable<Node?> ObserveClickGameObject() => source.ClickGameObject.Stream;

    public Observable<Node?> ObserveClickUIObject() => source.ClickUIObject.Stream;

    public Observable<Node?> ObservePressGameObject() => source.PressGameObject.Stream;

    public Observable<Node?> ObservePressUIObject() => source.PressUIObject.Stream;
}
