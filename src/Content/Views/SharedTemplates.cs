/*
 * Registers small templates that several parts of the game can share, and one notification icon.
 * The builders size their root themselves, since no screen does it for them. Those for the toast
 * and the prop tip also leave it hidden, to be shown by whoever uses it.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;

namespace Vantrel.Content.Views;

/// <summary>Small templates that belong to no screen: the overlay before an ad, the free toast, and what flies to the counters.</summary>
public static class SharedTemplates
{
    public const string FreeToast = "UI/Toast";

    private const float ToastSeconds = 2;

    public static void Register()
    {
        Assets.RegisterTemplate("Views/AdLoading", BuildAdLoading);
        Assets.RegisterTemplate(FreeToast, BuildToast);
        Assets.RegisterTemplate(CoreAssets.FlyingCoin, root =>
            root.Sized(84, 84).Add(new Image { Sprite = Surfaces.SpriteAt("GoldCoins") }));
        Assets.RegisterTemplate(CoreAssets.PropsTip, BuildPropsTip);
        Assets.Register<Sprite>("icon_0", NotificationIcon);
    }

    private static void BuildAdLoading(Node root)
    {
        root.AsScreen().LoadingLayer().SetActive(true);
        root.Add(new AdLoading());
    }

    private static void BuildToast(Node root)
    {
        // Hiding is left to the root, so the toast's own group is set to full alpha. Otherwise two
        // switches would have to be turned to show it.
        root.Sized(CanvasMetrics.ReferenceSize.X, CanvasMetrics.ReferenceSize.Y).Hidden().Toast("Done!").ToastCanvasGroup.Alpha = 1;
        var release = root.Add(new AutoRelease { ReleaseDelay = ToastSeconds });
        // The release delay starts with the Shown event and not when the template is built, so the
        // toast gets its full two seconds.
        root.Add(new OGUIToast()).Shown.Bind(release.StartAutoRelease);
    }

    private static void BuildPropsTip(Node root)
    {
        root.Sized(200, 80).Hidden().Add(new Group());
        root.Icon("Magnifier", 56, 40, 72);
        root.Label("+1", 100, 40, 56).Left();
    }

    private static PaintedSprite NotificationIcon()
    {
        const float Side = 96;
        var star = Surfaces.SpriteAt("Star").With(SpriteFilter.Silhouette);
        // The star's silhouette is painted to fill the whole square.
        return new PaintedSprite(new Vector2(Side), canvas => canvas.DrawSprite(star, SkiaSharp.SKRect.Create(Side, Side)));
    }
}
