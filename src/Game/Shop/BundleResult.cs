using Vantrel.Game.Core.Routing;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop;

/// <summary>The parameter of a dialog about one bundle. Its opener attaches what is to happen once the dialog has closed.</summary>
public sealed class BundleResult(Bundle bundle)
{
    public event Action? OnResultDialogClosed;

    public Bundle Bundle => bundle;

    /// <summary>Opens the dialog at that path for the bundle.</summary>
    public static void Show(string path, Bundle bundle, Action closed) =>
        Router.Current.Push(new RouteLocation(path, new BundleResult(bundle) { OnResultDialogClosed = closed }));

    public void OnBundleResultClosed() => OnResultDialogClosed?.Invoke();
}
