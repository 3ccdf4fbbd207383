namespace Vantrel.Content.Art;

/// <summary>The SVG files below "Art", each a sprite under its path: "Art/Icons/Star.svg" is "Icons/Star".</summary>
public static class Drawings
{
    private const string Folder = "Art";
    private const string Extension = ".svg";

    private static readonly Dictionary<string, VectorSprite> _all = ContentFiles.In(Folder)
        .Where(path => path.EndsWith(Extension, StringComparison.Ordinal))
        .Select(path => new VectorSprite(path[(Folder.Length + 1)..^Extension.Length], () => ContentFiles.Text(path)))
        .ToDictionary(drawing => drawing.Name);

    public static IEnumerable<VectorSprite> All => _all.Values;

    /// <summary>For code that paints one picture into another, which may run on any thread.</summary>
    public static Sprite At(string address) =>
        _all.GetValueOrDefault(address) ?? throw new FileNotFoundException($"There is no drawing \"{Folder}/{address}{Extension}\".");

    public static string Source(string address) => ContentFiles.Text($"{Folder}/{address}{Extension}");
}
