using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Launch;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home;

/// <summary>Registers the bridges between the home screen's flows and the profile and routed screens.</summary>
public sealed class LegacyProvider : ILegacySupport
{
    // INTERIM: celebrate adds its three presenters before, and its three gateways after, this one.
    public void Support(IDependencyCollection collection) => collection
        .AddScoped<IGameVictoryGateway, GameVictoryGateway>();
}

public static class Support
{
    /// <summary>A start-up hook; it has run by the time that loading completes the registrations.</summary>
    public static void Init() => Program.SetLegacySupport(new LegacyProvider());
}
