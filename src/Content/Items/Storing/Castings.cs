using System.Collections.Concurrent;
using Vantrel.Content.Items.Meshing;
using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Storing;

/// <summary>Every casting is made once: it stays in memory for the process, and in the cache folder for later runs.</summary>
internal static class Castings
{
    private static readonly ConcurrentDictionary<(string Name, int Triangles), Lazy<Casting>> _known = [];

    /// <summary>Blocks while the casting is not there yet, which <see cref="Prepare"/> and <see cref="WarmUp"/> are there to avoid.</summary>
    public static Casting Get(Recipe recipe, int triangles) => Entry(recipe, triangles).Value;

    public static Task Prepare(Recipe recipe, int triangles) =>
        Entry(recipe, triangles) is { IsValueCreated: false } entry ? Workers.Run(() => entry.Value) : Task.CompletedTask;

    /// <summary>Makes the castings in the given order, on threads of their own: the pool stays free for what somebody waits for.</summary>
    public static void WarmUp(IEnumerable<Recipe> recipes)
    {
        var waiting = new ConcurrentQueue<Lazy<Casting>>(recipes.Select(recipe => Entry(recipe, recipe.Triangles)).Where(entry => !entry.IsValueCreated));
        for (var i = Math.Min(waiting.Count, Math.Max(Environment.ProcessorCount / 2, 1)); i > 0; i--)
            Task.Factory.StartNew(() => CastAll(waiting), TaskCreationOptions.LongRunning);
    }

    private static void CastAll(ConcurrentQueue<Lazy<Casting>> waiting)
    {
        while (waiting.TryDequeue(out var entry)) _ = entry.Value;
    }

    private static Lazy<Casting> Entry(Recipe recipe, int triangles) => _known.GetOrAdd(
        (recipe.Name, triangles),
        static (key, with) => new(() => new CastingCache(with.Folder).Get(with.Recipe, key.Triangles)),
        (Recipe: recipe, Folder: Path.Combine(Host.Current.CacheDirectory, "Meshes")));
}
