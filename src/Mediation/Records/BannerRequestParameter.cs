/*
 * Adds position and size to a load whose format is fixed to Banner; left unset, they are Top and
 * 320 by 50.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Records;

/// <summary>One load of a banner placement.</summary>
public sealed class BannerRequestParameter(string? scene, string placementId) : RequestParameter(ADStyle.Banner, scene, placementId)
{
    public ADPosition Position { get; set; }
    public ADSize Size { get; set; } = ADSize.Banner;
}
