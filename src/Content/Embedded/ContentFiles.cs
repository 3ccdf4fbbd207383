namespace Vantrel.Content.Embedded;

/// <summary>The JSON, SVG and HTML files that are built into this assembly, by their path below the project's folder.</summary>
public static class ContentFiles
{
    private static readonly Dictionary<string, string> _resources =
        typeof(ContentFiles).Assembly.GetManifestResourceNames().ToDictionary(name => name.Replace('\\', '/'));

    /// <summary>The paths of all files in a folder such as "Art/Icons", and below it.</summary>
    public static IEnumerable<string> In(string folder) =>
        _resources.Keys.Where(path => path.StartsWith(folder + "/", StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    public static string Text(string path)
    {
        if (!_resources.TryGetValue(path, out var resource))
            throw new FileNotFoundException($"No content file \"{path}\" is built in.");
        using var reader = new StreamReader(typeof(ContentFiles).Assembly.GetManifestResourceStream(resource)!);
        return reader.ReadToEnd();
    }
}
