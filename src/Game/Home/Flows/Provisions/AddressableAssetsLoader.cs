/*
 * Runs the loading of one step and holds the asset it needs. Load calls ReadProvision and then
 * OnLoad, where a derived loader combines the static helpers: load the template, instantiate it,
 * share the scope, bind the timeline, activate. Dispose gives the asset back and then calls
 * OnDispose.
 */
using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Home.Flows.Provisions;

/// <summary>Loads a step's content, at most once in its life. The template is built inactive, wired, and only then switched on.</summary>
public abstract class AddressableAssetsLoader<T>(T provision) : IDisposable
{
    private AddressableAsset<Template>? _asset;

    public bool IsLoaded { get; private set; }

    public void Load()
    {
        if (IsLoaded)
            return;

        // Set before the two hooks run, so a Load called from inside them returns at once.
        IsLoaded = true;
        ReadProvision(provision);
        OnLoad();
    }

    protected abstract void ReadProvision(T provision);

    protected abstract void OnLoad();

    protected Template LoadPrefab(AssetRef<Template> reference) => (_asset = new AddressableAsset<Template>(reference)).Instance;

    /// <summary>The instance starts inactive.</summary>
    protected static Node Instantiate(Template template, Node? parent) => template.Instantiate(parent, active: false);

    /// <summary>
    /// Call this before Active, because views resolve their presentation as soon as they are
    /// enabled. An instance without the component is left alone.
    /// </summary>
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
        // Clearing the field makes a second release, or a later Dispose, do nothing. IsLoaded
        // stays true, so Load does not run again.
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
