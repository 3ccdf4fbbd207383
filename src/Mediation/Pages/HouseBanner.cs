using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Pages;

/// <summary>The house ads' strip. It catches the taps on its own rectangle only.</summary>
public sealed class HouseBanner : Component
{
    public required Button Strip { get; init; }

    public static HouseBanner Create(ADSize size, ADPosition position, Action onClick)
    {
        var root = Assets.Instantiate(MediationResources.HouseBanner);
        root.KeepAcrossScenes();
        var banner = root.Get<HouseBanner>()!;
        BannerLayout.Place(banner.Strip.Rect, size, position);
        banner.Strip.Clicked.AddListener(onClick);
        return banner;
    }
}
