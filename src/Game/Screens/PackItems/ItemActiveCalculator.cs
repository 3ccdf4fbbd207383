/*
 * Marks an image true when its node is active and its alpha is above 0.1, refilling one array that
 * PackItemMonitor publishes every frame.
 */
namespace Vantrel.Game.Screens.PackItems;

/// <summary>Finds which item images would be seen.</summary>
public sealed class ItemActiveCalculator(Image[] items)
{
    private const float FaintestAlpha = 0.1f;

    public bool[] Result { get; } = new bool[items.Length];

    public void Calculate()
    {
        for (var index = 0; index < items.Length; index++)
            Result[index] = items[index].Node.ActiveInHierarchy && items[index].Alpha > FaintestAlpha;
    }
}
