using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using System.Text;
using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Storing;

/// <summary>
/// Tells versions of a recipe apart by the hashes of its source file and of the kit's, which the build lists (see the project file).
/// So a changed recipe is cast anew, and any other change to the game leaves the cached meshes valid.
/// </summary>
internal static class SourceStamps
{
    private const string KitKey = "kit";

    private static readonly ILookup<string, string> _hashes = ContentFiles.Text("MeshSources.txt")
        .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
        .Select(line => line.Split(' '))
        .ToLookup(words => words[0], words => words[1]);

    public static string Of(Recipe recipe)
    {
        if (!_hashes.Contains(recipe.SourceFile))
            throw new InvalidOperationException(
                $"The recipe \"{recipe.Name}\" must stand in a file {recipe.SourceFile}.cs below Items or Models.");
        var hashes = _hashes[KitKey].Concat(_hashes[recipe.SourceFile]).Order(StringComparer.Ordinal);
        var sources = string.Concat(hashes) + Unsafe.SizeOf<Vertex>();
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes(sources)), 0, 8);
    }
}
