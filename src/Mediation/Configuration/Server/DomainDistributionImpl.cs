namespace Vantrel.Mediation.Configuration.Server;

/// <summary>Gives every package the host of the settings, or the local one when they name none.</summary>
public sealed class DomainDistributionImpl : IDomainDistribution
{
    public string DistributeDomain(string packageName) =>
        Assets.Load<MediationServerSettings>(MediationResources.Server) is { Host: { Length: > 0 } host }
            ? host
            : MediationServerSettings.LocalHost;
}
