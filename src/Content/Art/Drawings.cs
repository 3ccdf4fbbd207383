namespace Vantrel.Content.Art;

/// <summary>
/// The SVG files below "Art", each a sprite under its path. A folder whose name begins with an underscore only keeps
/// files tidy and is no part of the address: "Art/Icons/_Goods/Star.svg" is "Icons/Star".
/// </summary>
public static class Drawings
{
    private const string Folder = "Art";
    private const string Extension = ".svg";

    private static readonly Dictionary<string, string> _paths = ContentFiles.In(Folder)
        .Where(path => path.EndsWith(Extension, StringComparison.Ordinal))
        .ToDictionary(AddressOf);

    private static readonly Dictionary<string, VectorSprite> _all =
        _paths.Keys.ToDictionary(address => address, address => new VectorSprite(address, () => Source(address)));

    public static IEnumerable<VectorSprite> All => _all.Values;

    /// <summary>
    /// Finds a drawing without the host's assets, so code that paints one picture into another may call it on any thread.
    /// </summary>
    public static Sprite At(string address) => _all.GetValueOrDefault(address) ?? throw Missing(address);

    public static string Source(string address) => ContentFiles.Text(_paths.GetValueOrDefault(address) ?? throw Missing(address));

    private static string AddressOf(string path) =>
        string.Join('/', path[(Folder.Length + 1)..^Extension.Length].Split('/').Where(name => !name.StartsWith('_')));

    private static FileNotFoundException Missing(string address) => new($"There is no drawing \"{address}\" below \"{Folder}\".");
}
