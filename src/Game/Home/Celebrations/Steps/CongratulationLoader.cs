using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>Loads a step's content, at most once in its life. The template is built inactive, wired, and only then switched on.</summary>
public abstract class AddressableAssetsLoader<T>(T provision) : IDisposable
{
    private AddressableAsset<Template>? _asset;

    public bool IsLoaded { get; private set; }

    public void Load()
    {
        if (IsLoaded)
            return;

        IsLoaded = true;
        ReadProvision(provision);
        OnLoad();
    }

    protected abstract void ReadProvision(T provision);

    protected abstract void OnLoad();

    protected Template LoadPrefab(AssetRef<Template> reference) => (_asset = new AddressableAsset<Template>(reference)).Instance;

    /// <summary>The instance starts inactive.</summary>
    protected static Node Instantiate(Template template, Node? parent) => template.Instantiate(parent, active: false);

    protected static void ShareDependencyScope(Node instance, IDependencyProvider provider) =>
        instance.Get<ShareDependencyScope>()?.Share(provider);

    protected static void ProvideTimelineBinding(Node? instance, PlayableDirectorBindingProvider? timelineBindingProvider)
    {
        if (instance?.Get<TimelinePlayer>() is { } director)
            timelineBindingProvider?.Provide(director);
    }

    protected static void Active(Node instance) => instance.SetActive(true);

    /// <summary>Loads a scene beside the active one.</summary>
    protected static Scene LoadScene(string sceneReference) => Scenes.LoadAdditive(sceneReference);

    protected static void Destroy(Node? instance, float delay) => instance?.Destroy(delay);

    protected void ReleaseAsset()
    {
        _asset?.Dispose();
        _asset = null;
    }

    public void Dispose()
    {
        ReleaseAsset();
        OnDispose();
    }

    protected virtual void OnDispose() { }
}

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
