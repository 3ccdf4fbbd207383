namespace Vantrel.Mediation.Configuration.Server;

/// <summary>Where the configuration server is.</summary>
public sealed class MediationServerSettings : SettingsAsset
{
    /// <summary>A name that can never resolve; requests to it are answered inside the process.</summary>
    public const string LocalHost = "ads.vantrel.invalid";

    /// <summary>The host, with or without a port. Empty means that there is no server.</summary>
    public string Host { get; set; } = "";
}

/// <summary>Chooses the configuration server's host.</summary>
public interface IDomainDistribution
{
    string DistributeDomain(string packageName);
}

/// <summary>Gives every package the host of the settings, or the local one when they name none.</summary>
public sealed class DomainDistributionImpl : IDomainDistribution
{
    public string DistributeDomain(string packageName) =>
        Assets.Load<MediationServerSettings>(MediationResources.Server) is { Host: { Length: > 0 } host }
            ? host
            : MediationServerSettings.LocalHost;
}
