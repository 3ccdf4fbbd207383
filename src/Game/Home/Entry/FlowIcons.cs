using R3;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entry;

/// <summary>
/// The pattern that drifts over a scene's background. One is drawn and kept from scene to scene, until a scene asks for another.
/// </summary>
public sealed class FlowIconsController : SingleScopeController<IFlowIconsInteractor>
{
    /// <summary>When set, a new pattern is drawn for the next scene.</summary>
    public bool SwitchIconOnLoaded { get; set; }

    public bool PlayOnAwake { get; set; }

    protected override void OnStart()
    {
        Requester.LoadIcon();
        if (PlayOnAwake)
            Requester.Play();
        if (SwitchIconOnLoaded)
            Requester.SwitchIcon();
    }
}

public interface IFlowIconsInteractor
{
    void LoadIcon();

    void Play();

    /// <summary>Chooses the pattern of the next load; the one on the screen stays.</summary>
    void SwitchIcon();
}

public sealed class FlowIconsInteractor(IFlowIconsGateway gateway, IFlowIconsPresenter presenter) : IFlowIconsInteractor
{
    public void LoadIcon()
    {
        if (gateway.GetCurrentIcon() is null)
            SwitchIcon();
        presenter.SetIcons(gateway.GetCurrentIcon()!.Uri);
    }

    public void Play() => presenter.Play();

    public void SwitchIcon() => gateway.SetCurrentIcon(gateway.GetRandomIcon(gateway.GetCurrentIcon()));
}

public interface IFlowIconsGateway
{
    Icon GetRandomIcon(Icon? icon);

    Icon? GetCurrentIcon();

    void SetCurrentIcon(Icon icon);
}

/// <summary>One of the patterns that drift over a background.</summary>
public sealed record Icon(string Name, string Uri);

public sealed class FlowIconsDatabase : IFlowIconsGateway
{
    public const string FlowIconsLabel = "FlowIcons";

    private static readonly HostLocal<Icon?> _currentIcon = new(() => null);

    /// <summary>Draws from all patterns, so the result may be the given one again.</summary>
    public Icon GetRandomIcon(Icon? icon)
    {
        var address = Rng.Choice(Assets.WithLabel(FlowIconsLabel));
        return new Icon(Assets.NameOf(address), address);
    }

    public Icon? GetCurrentIcon() => _currentIcon.Value;

    public void SetCurrentIcon(Icon icon) => _currentIcon.Value = icon;
}

public interface IFlowIconsPresenter
{
    void SetIcons(string uri);

    void Play();
}

public sealed class FlowIconsPresenter(FlowIconsPresentation presentation, IAssetsResolver assetsResolver)
    : IFlowIconsPresenter, IDisposable
{
    private readonly SerialSlot _asset = new();

    public void SetIcons(string uri) => presentation.Sprite.Value = assetsResolver.Resolve<Sprite>(uri).AddTo(_asset).Instance;

    public void Play() => presentation.Play.Value = true;

    public void Dispose() => _asset.Dispose();
}

public sealed class FlowIconsPresentation : IDisposable
{
    public Value<Sprite?> Sprite { get; } = new();

    public Value<bool> Play { get; } = new();

    public void Dispose() => Disposable.Dispose(Sprite, Play);
}

public sealed class FlowIconsView : UIView<FlowIconsPresentation>
{
    private bool _play;

    public required TiledImage Icons { get; set; }

    protected override IDisposable OnSubscribe(FlowIconsPresentation presentation) => Disposable.Combine(
        presentation.Sprite.Subscribe(sprite =>
        {
            Icons.Sprite = sprite;
            Icons.Enabled = sprite is not null;
        }),
        presentation.Play.Subscribe(play => _play = play));

    protected override void OnUpdate()
    {
        if (_play)
            Icons.OffsetTime += Clock.Delta;
    }
}
