/*
 * Converts a banner's dp size and margins to canvas units and applies them to its rectangle. Place
 * sets the size first and the position second, and the second step replaces the anchor set by the
 * first.
 */
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Pages;

/// <summary>Sizes a banner's rectangle and puts it at the top, the middle or the foot of its canvas.</summary>
public static class BannerLayout
{
    private const int AdaptiveWidth = 1080;

    public static void Place(Rect rect, ADSize size, ADPosition position)
    {
        SetADSize(rect, size);
        SetAdPosition(rect, size, position);
    }

    private static void SetADSize(Rect rect, ADSize size)
    {
        // Adaptive banners widen only banner and leaderboard sizes; the height still comes from
        // the requested size.
        var width = size.BannerOrLeaderBoard && PluginManagerHelper.AdaptiveBanner ? AdaptiveWidth : size.Width;
        rect.AnchorAt(new Vector2(0.5f, 0));
        rect.Size = new Vector2(ToUnits(width), ToUnits(size.Height));
    }

    private static void SetAdPosition(Rect rect, ADSize size, ADPosition position)
    {
        var (top, bottom) = PluginManagerHelper.GetVerticalMargins(size);
        var height = ToUnits(size.Height);
        // Here y is where the banner's foot goes, measured from the anchor. With margins of 20
        // above and 10 below and a height of 50, Top gives -70, Center -35 and Bottom 10.
        var (anchor, y) = position switch
        {
            ADPosition.Top => (1, -ToUnits(top) - height),
            ADPosition.Center => (0.5f, ToUnits(bottom) - ToUnits(top) - height / 2),
            ADPosition.Bottom => (0, ToUnits(bottom)),
            _ => throw new ArgumentOutOfRangeException(nameof(position)),
        };
        rect.AnchorAt(new Vector2(0.5f, anchor));
        // The pivot must be at the foot, since the y values above are worked out for it.
        rect.Pivot = new Vector2(0.5f, 0);
        rect.AnchoredPosition = new Vector2(0, y);
    }

    private static float ToUnits(int dp) => Utils.Dp2CanvasDimension(dp, CorvaneMediation.Instance.IsPadDevice());
}
