namespace Vantrel.Mediation.Runtime;

/// <summary>Small sums that several parts of the mediation share.</summary>
public static class Utils
{
    private const float BaseDpi = 160;
    private const float CanvasWidth = 1080;
    private const float CanvasHeight = 1920;

    public static int Dp2Pixels(float dp) => (int)(Screen.Dpi / BaseDpi * dp + 0.5f);

    public static float Dp2CanvasDimension(float dp, bool padDevice) =>
        padDevice ? CanvasHeight * Dp2Pixels(dp) / Screen.Height : CanvasWidth * Dp2Pixels(dp) / Screen.Width;

    /// <summary>Unlike LINQ's, this takes a key of 0 for "none yet", so the next item replaces it: 5, 0, 9 gives 9.</summary>
    public static T? MinBy<T>(IEnumerable<T> source, Func<T, int> selector) where T : class
    {
        (T? Item, int Key) least = default;
        foreach (var item in source)
        {
            if (least.Key == 0 || selector(item) < least.Key)
                least = (item, selector(item));
        }

        return least.Item;
    }

    /// <summary>Shortens a text to a length, because the analytics refuse long texts.</summary>
    public static string Cut(this string text, int length) => text.Length <= length ? text : text[..length];
}
