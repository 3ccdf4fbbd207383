namespace Vantrel.Content.Views.Home;

/// <summary>The middle of the home page: the logo, the crate of toys, and the stars that twinkle over it.</summary>
internal static class HomeScenery
{
    private const float TwinkleSeconds = 2.4f;

    private static readonly (float X, float Y, float Size)[] _sparkles = [(318, 640, 76), (610, 604, 56), (768, 628, 96)];

    public static void AddTo(Node page)
    {
        var scenery = page.Overlay("Scenery");
        scenery.Picture("Logo", 540, 340);
        scenery.Picture("Crate", 540, 948, 584);

        var twinkle = new Timeline("Twinkle", TwinkleSeconds);
        foreach (var (index, (x, y, size)) in _sparkles.Index())
        {
            var start = index * TwinkleSeconds / 4;
            var sparkle = scenery.Picture("Sparkle", x, y, size).Node;
            twinkle.On(sparkle).Scale((start, 1), (start + 0.5f, 0.45f, Ease.InOutSine), (start + 1.1f, 1, Ease.InOutSine));
        }

        scenery.Add(StatePlayer.Looping(twinkle));
    }
}
