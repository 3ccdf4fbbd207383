using R3;

namespace Vantrel.Game.Core.Channels;

/// <summary>Lets others listen to the clicks and presses that are reported to a <see cref="GameInteractionObserver"/>.</summary>
public sealed class ObservableGameInteraction(GameInteractionObserver source) : SettingsAsset
{
    public Observable<Node?> ObserveClickGameObject() => source.ClickGameObject.Stream;

    public Observable<Node?> ObserveClickUIObject() => source.ClickUIObject.Stream;

    public Observable<Node?> ObservePressGameObject() => source.PressGameObject.Stream;

    public Observable<Node?> ObservePressUIObject() => source.PressUIObject.Stream;
}
