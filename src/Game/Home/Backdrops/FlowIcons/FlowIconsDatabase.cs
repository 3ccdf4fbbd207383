namespace Vantrel.Game.Home.Backdrops.FlowIcons;

/// <summary>One of the patterns that drift over a background.</summary>
public sealed record Icon(string Name, string Uri);

/// <summary>Knows the patterns, and keeps the chosen one from scene to scene.</summary>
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
