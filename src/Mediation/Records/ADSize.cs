/*
 * Describes how large a banner is, where it sits and how it adapts, as values that compare by
 * content.
 */
namespace Vantrel.Mediation.Records;

/// <summary>A banner's size in density-independent pixels.</summary>
public sealed record ADSize(
    int Width, int Height, Orientation Orientation = Orientation.Current, BannerType BannerType = BannerType.Standard)
{
    public static readonly ADSize Banner = new(320, 50);
    public static readonly ADSize LeaderBoard = new(728, 90);
    public static readonly ADSize MediumRectangle = new(300, 250);

    /// <summary>
    /// Record equality covers all four members, so a 320 by 50 size with Landscape gives false.
    /// </summary>
    public bool BannerOrLeaderBoard => this == Banner || this == LeaderBoard;

    /// <summary>
    /// Mixes the same four members that equality compares, so equal sizes get equal hashes.
    /// </summary>
    public override int GetHashCode()
    {
        var hash = (781 ^ Width) * 11;
        hash = (hash ^ Height) * 11;
        hash = (hash ^ (int)BannerType) * 11;
        return hash ^ (int)Orientation;
    }
}

public enum ADPosition { Top = 0, Bottom = 1, Center = 6 }

public enum Orientation { Current, Landscape, Portrait }

public enum BannerType { Standard, SmartBanner, AnchoredAdaptive }
