using R3;

namespace Vantrel.Game.Screens.PackItems;

/// <summary>Keeps each model's anchor where the channel says that its image is.</summary>
public sealed class PackItemUpdater : Component
{
    private readonly SerialSlot _subscription = new();

    public required PackItemChannel Channel { get; init; }

    /// <summary>One anchor for each image, in their order. The model is its child.</summary>
    public required IReadOnlyList<Node> ModelTransforms { get; init; }

    public required Camera RenderCamera { get; init; }

    /// <summary>How far in front of the camera the models stand.</summary>
    public required float ScreenDistance { get; init; }

    protected override void OnEnable() => _subscription.Current = Disposable.Combine(
        Channel.RenderTexture.Subscribe(texture => RenderCamera.Target = texture),
        Channel.Transforms.WhereNotNull().Subscribe(Place),
        Channel.Actives.WhereNotNull().Subscribe(Show));

    private void Place(PackItemTransform[] transforms)
    {
        CheckLength(transforms);
        for (var index = 0; index < transforms.Length && ModelTransforms[index] is { ChildCount: > 0 } anchor; index++)
        {
            anchor.Position = RenderCamera.FromViewport(transforms[index].ScreenPoint with { Z = ScreenDistance });
            anchor.LocalScale = transforms[index].Scale;
        }
    }

    private void Show(bool[] actives)
    {
        CheckLength(actives);
        for (var index = 0; index < actives.Length; index++)
            ModelTransforms[index].SetActive(actives[index]);
    }

    private void CheckLength(Array values)
    {
        if (values.Length != ModelTransforms.Count)
            throw new ArgumentException($"There are {values.Length} item images for {ModelTransforms.Count} anchors.", nameof(values));
    }

    protected override void OnDisable() => _subscription.Clear();
}
