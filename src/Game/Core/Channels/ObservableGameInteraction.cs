using R3;

namespace Vantrel.Game.Core.Channels;

/// <summary>The listening side of the four interaction streams.</summary>
public sealed class ObservableGameInteraction(GameInteractionObserver source) : SettingsAsset
{
    public Observable<Node?> ObserveClickGameObject() => source.ClickGameObject.Stream;

    public Observable<Node?> ObserveClickUIObject() => source.ClickUIObject.Stream;

    public Observable<Node?> ObservePressGameObject() => source.PressGameObject.Stream;

    public Observable<Node?> ObservePressUIObject() => source.PressUIObject.Stream;
}
