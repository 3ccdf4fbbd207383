using System.Collections.Concurrent;
using Vantrel.Content.Items.Meshing;
using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Storing;

/// <summary>Every casting is made once: it stays in memory for the process, and in the cache folder for later runs.</summary>
internal static class Castings
{
    private static readonly ConcurrentDictionary<(string Name, int Triangles), Lazy<Casting>> _known = [];
    private static readonly TaskFactory _workers = new(new LongWork(Math.Max(Environment.ProcessorCount / 2, 1), yields: true));

    /// <summary>Blocks until the casting is made. Call <see cref="Prepare"/> or <see cref="WarmUp"/> early to avoid that.</summary>
    public static Casting Get(Recipe recipe, int triangles) => Entry(recipe, triangles).Value;

    public static Task Prepare(Recipe recipe, int triangles) =>
        Entry(recipe, triangles) is { IsValueCreated: false } entry ? Workers.Run(() => entry.Value) : Task.CompletedTask;

    /// <summary>Makes the castings in the given order.</summary>
    public static void WarmUp(IEnumerable<Recipe> recipes)
    {
        foreach (var entry in recipes.Select(recipe => Entry(recipe, recipe.Triangles)).Where(entry => !entry.IsValueCreated))
            _workers.StartNew(() => entry.Value).Detach();
    }

    private static Lazy<Casting> Entry(Recipe recipe, int triangles) => _known.GetOrAdd(
        (recipe.Name, triangles),
        static (key, with) => new(() => Cast(with.Recipe, key.Triangles, with.Cache)),
        (Recipe: recipe, Cache));

    private static CastingCache Cache =>
        new(Path.Combine(Host.Current.CacheDirectory, "Meshes"), forCard: !Machine.Display.Graphics.IsSoftware);

    private static Casting Cast(Recipe recipe, int triangles, CastingCache cache)
    {
        try
        {
            return cache.Get(recipe, triangles);
        }
        catch (OverflowException) when (PartWithoutSurface(recipe) is > 0 and var number)
        {
            throw new InvalidOperationException(
                $"Part {number} of \"{recipe.Name}\" has no surface: its shape is empty, or lies outside the space of a figure.");
        }
    }

    /// <summary>The number of the first such part, or 0. It is looked for only once the meshing has failed.</summary>
    private static int PartWithoutSurface(Recipe recipe) =>
        recipe.Sculpt().Parts.ToList().FindIndex(part => new Extent(part.Shape).Longest < 0) + 1;
}
