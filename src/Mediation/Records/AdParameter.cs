using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Networks;

namespace Vantrel.Mediation.Records;

/// <summary>One ad source inside one load. Sorting puts the highest price first.</summary>
public sealed class AdParameter(IPlatformClient platformClient, string reqSdkUnitId, PlatformMedium medium) : IComparable<AdParameter>
{
    public IPlatformClient PlatformClient => platformClient;
    public PlatformMedium Medium => medium;

    /// <summary>The unit that the network is asked for. In test builds it differs from the configured one.</summary>
    public string ReqSdkUnitId => reqSdkUnitId;

    /// <summary>The source's position in its controller.</summary>
    public int AdStep => medium.Index;

    public Platform Platform => medium.Platform;
    public string? SdkAppID => medium.SdkAppID;
    public string SdkUnitId => medium.SdkUnitId;
    public float ECpm => medium.ExtraData.ECpm;

    /// <summary>The tag of the price-tier search that made this attempt.</summary>
    public string? RequestType { get; set; }

    public int DownwardTimes { get; set; }

    public int CompareTo(AdParameter? other) => other is null ? 1 : other.ECpm.CompareTo(ECpm);

    public override string ToString() =>
        $"PlatformClient: {PlatformClient}, _medium: {Medium}, AdStep: {AdStep}, ReqSdkUnitId: {ReqSdkUnitId}";
}
