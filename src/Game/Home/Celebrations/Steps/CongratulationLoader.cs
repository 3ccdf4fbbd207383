using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Steps;

public interface ICongratulationLoader
{
    bool IsLoaded { get; }

    void Load();

    /// <summary>The template stays a little longer, so that its effects can die away.</summary>
    void UnloadAfterStop();
}

public static class CongratulationLoaderExtensions
{
    public static void LoadIfNotLoaded(this ICongratulationLoader loader)
    {
        if (!loader.IsLoaded)
            loader.Load();
    }
}

/// <summary>Builds a step's template under its anchor, hands it the scene's scope and nodes, and switches it on.</summary>
public abstract class CongratulationLoader<T>(T provision, float lingerSeconds = 1)
    : AddressableAssetsLoader<T>(provision), ICongratulationLoader
    where T : ProvisionBase
{
    private Node? _instance;

    protected T Provision { get; private set; } = null!;

    protected virtual Node? Parent => Provision.LoadAnchor;

    protected sealed override void ReadProvision(T provision) => Provision = provision;

    protected override void OnLoad()
    {
        if (Provision is not { PrefabReference: { } reference, Provider: { } provider })
        {
            throw new InvalidOperationException(
                $"Nothing has filled the {typeof(T).Name}: its provider must be enabled, in the same scope.");
        }

        _instance = Instantiate(LoadPrefab(reference), Parent);
        ShareDependencyScope(_instance, provider);
        Bind(_instance);
        Active(_instance);
    }

    /// <summary>Tells the template's timelines which nodes of the scene they drive.</summary>
    protected abstract void Bind(Node instance);

    public virtual void UnloadAfterStop()
    {
        Destroy(_instance, lingerSeconds);
        ReleaseAsset();
    }
}
