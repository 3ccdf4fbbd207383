namespace Vantrel.Engine.Hosting;

/// <summary>The hooks that run once while the host starts.</summary>
public static class Startup
{
    private static readonly HostLocal<List<(Phase Phase, Action Hook)>> _hooks = new(() => []);

    public static void Add(Phase phase, Action hook) => _hooks.Value.Add((phase, hook));

    internal static void Run(params ReadOnlySpan<Phase> phases)
    {
        foreach (var phase in phases)
        {
            foreach (var (_, hook) in _hooks.Value.Where(entry => entry.Phase == phase).ToArray())
                Log.Guard(hook);
        }
    }
}

/// <summary>The first scene is created between the last two phases, and starts after the last.</summary>
public enum Phase { Registration, AssembliesLoaded, BeforeSplash, BeforeSceneLoad, AfterSceneLoad }
