using R3;

namespace Vantrel.Game.Screens.PackItems;

/// <summary>Where an item is in the view, from 0 to 1 on both axes and with its depth, and how large.</summary>
public readonly record struct PackItemTransform(Vector3 ScreenPoint, Vector3 Scale);

/// <summary>Carries the poses of a pack's item images to the scene that holds their models.</summary>
public sealed class PackItemChannel : SettingsAsset, IDisposable
{
    public Value<PackItemTransform[]?> Transforms { get; private set; } = new();

    public Value<bool[]?> Actives { get; private set; } = new();

    public Value<RenderTexture?> RenderTexture { get; private set; } = new();

    /// <summary>The same array may come again, with new contents.</summary>
    public void RaiseTransformsUpdate(PackItemTransform[] transforms) => Transforms.SetAndNotify(transforms);

    /// <inheritdoc cref="RaiseTransformsUpdate"/>
    public void RaiseActivesUpdate(bool[] actives) => Actives.SetAndNotify(actives);

    /// <summary>
    /// Ends all subscriptions when the screen closes. The asset outlives the screen, so it gets fresh values for next time.
    /// </summary>
    public void Dispose()
    {
        Disposable.Dispose(Transforms, Actives, RenderTexture);
        Transforms = new();
        Actives = new();
        RenderTexture = new();
    }
}
