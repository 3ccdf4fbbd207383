namespace Vantrel.Mediation.Configuration.Server;

/// <summary>Where the configuration server is.</summary>
public sealed class MediationServerSettings : SettingsAsset
{
    /// <summary>A name that can never resolve; requests to it are answered inside the process.</summary>
    public const string LocalHost = "ads.vantrel.invalid";

    /// <summary>The host, with or without a port. Empty means that there is no server.</summary>
    public string Host { get; set; } = "";
}
