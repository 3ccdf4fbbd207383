using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Content.Views.Events;

/// <summary>The pig with the glass belly. Its node stands between its feet, so that it squashes onto the ground.</summary>
internal sealed record PigFigure(Node Node, Image Coins)
{
    private const float Box = 512;
    private const float FeetY = 470;
    private const float BellyTop = 218;
    private const float BellyBottom = 394;

    /// <summary>
    /// Builds the pig.
    /// <paramref name="x"/> and <paramref name="y"/> are the middle of its picture, not the place of its node.
    /// </summary>
    public static PigFigure Build(Node parent, float x, float y, float size)
    {
        var drop = (FeetY / Box - 0.5f) * size;
        parent.Halo(x - 0.02f * size, y + drop, 0.62f * size, 0.07f * size, Palette.Ink.WithAlpha(0.25f), 8);
        var pig = parent.Part("Pig", x, y + drop);
        pig.Picture("Pig/Body", 0, -drop, size);
        var coins = pig.Picture("Pig/Coins", 0, -drop, size);
        coins.FillMethod = FillMethod.Vertical;
        coins.FillRange = (1 - BellyBottom / Box, 1 - BellyTop / Box);
        coins.FillAmount = 0;
        pig.Picture("Pig/Glass", 0, -drop, size);
        return new PigFigure(pig, coins);
    }

    /// <summary>Half a second of rocking from side to side, for the node that the timeline is on.</summary>
    public static Timeline Wiggle(Timeline timeline, float degrees) =>
        timeline.Angle((0, 0), (0.08f, degrees), (0.19f, -degrees), (0.3f, 0.7f * degrees), (0.41f, -0.4f * degrees), (0.5f, 0));

    /// <summary>The coins in the belly rise with the slider.</summary>
    public void Follow(Slider slider) => slider.Changed.Bind(_ => Coins.FillAmount = slider.Share);
}
