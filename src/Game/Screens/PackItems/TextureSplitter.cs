namespace Vantrel.Game.Screens.PackItems;

/// <summary>Cuts what a camera has drawn into a grid of sprites. Nothing in the game uses it.</summary>
public sealed class TextureSplitter
{
    public int SplitColumns { get; init; }

    public int SplitRows { get; init; }

    public required Texture RenderTexture { get; init; }

    /// <summary>Row by row from the bottom, each from left to right.</summary>
    public Sprite[] SplitSprites()
    {
        if (SplitColumns <= 0 || SplitRows <= 0)
            return [];

        var texture = RenderTexture.Readable();
        var sampler = new RectSampler(texture, texture.Width / SplitColumns, texture.Height / SplitRows);
        var cells = Enumerable.Range(0, SplitColumns * SplitRows);
        return [.. cells.Select(index => sampler.Sample(index % SplitColumns, index / SplitColumns))];
    }
}

/// <summary>Takes cells of one size out of a texture, counted from its lower left corner. Nothing in the game uses it.</summary>
public sealed record RectSampler(Texture Texture, int Width, int Height)
{
    public TextureSprite Sample(int column, int row) =>
        new(Texture, new Area(column * Width, Texture.Height - (row + 1) * Height, (column + 1) * Width, Texture.Height - row * Height));
}

/// <summary>The address of an item texture, and the grid to cut it by. Nothing in the game uses it.</summary>
public sealed record FillPackItemResponse(string Uri, int SplitRows, int SplitColumns);
