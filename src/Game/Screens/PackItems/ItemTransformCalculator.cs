/*
 * Turns each image's world position into a viewport point through the root canvas's camera,
 * refilling one array in image order.
 */
namespace Vantrel.Game.Screens.PackItems;

/// <summary>Measures where in the view each item image is, and how large.</summary>
public sealed class ItemTransformCalculator(Image[] items, Canvas rootCanvas)
{
    private readonly Camera _worldCamera =
        rootCanvas.Camera ?? throw new ArgumentNullException("worldCamera", "rootCanvas.worldCamera is null");

    public PackItemTransform[] TransformsResult { get; } = new PackItemTransform[items.Length];

    public void Calculate()
    {
        for (var index = 0; index < items.Length; index++)
        {
            var node = items[index].Node;
            // The depth scale is copied from X, so an image scaled (2, 2, 1) gives (2, 2, 2).
            TransformsResult[index] = new(_worldCamera.ToViewport(node.Position), node.LocalScale with { Z = node.LocalScale.X });
        }
    }
}
