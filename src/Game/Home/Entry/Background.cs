using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entry;

/// <summary>Puts the active scene's background below its anchor when the scene starts, where it stays until the scene ends.</summary>
public sealed class BackgroundLoadController : SingleScopeController<IBackgroundLoadInteractor>
{
    /// <summary>The loader looks this node up by its path, so no other node may have the same path.</summary>
    public required Node BackgroundParent { get; set; }

    protected override void OnStart() => GetRequester().Load(new TransformAnchor(BackgroundParent), Scenes.Active.Name);
}

public interface IBackgroundLoadInteractor
{
    void Load(IAnchor anchor, string sceneName);
}

public sealed class BackgroundLoadInteractor(IBackgroundGateway gateway, IBackgroundLoader loader) : IBackgroundLoadInteractor
{
    public void Load(IAnchor anchor, string sceneName) => loader.Load(anchor, gateway.GetBackground(sceneName));
}

public interface IBackgroundGateway
{
    /// <summary>The address of the scene's own background, or else of the shared one.</summary>
    string GetBackground(string sceneName);
}

public sealed class BackgroundDatabase : IBackgroundGateway
{
    public const string DefaultBackground = "Background";
    public const string Group = "Background";

    public string GetBackground(string sceneName) => $"{Group}/{sceneName}" is var own && Assets.Exists(own) ? own : DefaultBackground;
}

public interface IBackgroundLoader
{
    void Load(IAnchor anchor, string uri);
}

public sealed class BackgroundLoader(IAssetsResolver assetsResolver) : IBackgroundLoader, IDisposable
{
    private readonly SerialSlot _asset = new();

    public void Load(IAnchor anchor, string uri) =>
        assetsResolver.Resolve<Template>(uri).AddTo(_asset).Instance.Instantiate(anchor.ToTransform());

    public void Dispose() => _asset.Dispose();
}

/// <summary>A place in the scene, as the inner layers know it: by its path alone.</summary>
public interface IAnchor
{
    string Path { get; }
}

public sealed class TransformAnchor(Node transform) : IAnchor
{
    public string Path => transform.Path;
}

public static class AnchorExtensions
{
    public static Node ToTransform(this IAnchor anchor)
    {
        Log.Info(anchor.Path);
        return Scenes.Find(anchor.Path) ?? throw new InvalidOperationException($"No node has the anchor's path \"{anchor.Path}\".");
    }
}

/// <summary>The registrations of the background and of the pattern that drifts over it.</summary>
public static class BackgroundExtensions
{
    public static IDependencyCollection AddBackground(this IDependencyCollection collection) => collection
        .AddScoped<IBackgroundLoadInteractor, BackgroundLoadInteractor>()
        .AddScoped<IBackgroundGateway, BackgroundDatabase>()
        .AddScoped<IBackgroundLoader, BackgroundLoader>();

    public static IDependencyCollection AddBackgroundFlowIcons(this IDependencyCollection collection) => collection
        .AddScoped<IFlowIconsInteractor, FlowIconsInteractor>()
        .AddScoped<IFlowIconsPresenter, FlowIconsPresenter>()
        .AddScoped<FlowIconsPresentation>()
        .AddScoped<IFlowIconsGateway, FlowIconsDatabase>();
}
