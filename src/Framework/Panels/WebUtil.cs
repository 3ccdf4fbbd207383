namespace Vantrel.Framework.Panels;

public enum OpenMode { Inner, Outer }

/// <summary>Opens pages in the system's browser or in the game's one web view.</summary>
public static class WebUtil
{
    public const string ViewAddress = "Privacy/WebViewObject";

    /// <summary>Shipped pages and their companions are texts under this prefix and their file name.</summary>
    public const string ShippedFiles = "Pages/";

    private static readonly HostLocal<WebViewObject?> _view = new(() => null);

    public static WebViewObject? CurrentWebViewObject => _view.Value.Alive() ? _view.Value : null;

    public static bool WebViewIsDisplaying => CurrentWebViewObject is not null;

    /// <param name="url">A web address, or the file name of a shipped page.</param>
    /// <param name="mode">Where it is shown.</param>
    public static void OpenUrl(string url, OpenMode mode)
    {
        if (mode == OpenMode.Outer)
        {
            Machine.Current.OpenLink(url);
            return;
        }
        var view = _view.Value = CurrentWebViewObject ?? Assets.Instantiate(ViewAddress).Require<WebViewObject>();
        view.SetMargins(new Edges(0, 0, 0, Screen.Height / 4));
        if (url.StartsWith("http", StringComparison.Ordinal))
            view.LoadUrl(url.Replace(" ", "%20"));
        else if (CopyShipped(url, ".jpg") && CopyShipped(url, ".js") && CopyShipped(url, ".html"))
            view.LoadUrl(new UriBuilder(Uri.UriSchemeFile, "") { Path = Files.PathOf(url).Replace("%", "%25") }.Uri.AbsoluteUri);
    }

    private static bool CopyShipped(string page, string extension)
    {
        var name = page.Replace(".html", extension);
        return Files.Attempt(() =>
        {
            var text = Assets.Text(ShippedFiles + name) ?? throw new FileNotFoundException($"\"{name}\" is not shipped.");
            Files.WriteWhole(Files.PathOf(name), text);
        });
    }

    /// <inheritdoc cref="WebViewObject.SetMargins"/>
    public static void SetMargins(Edges pixels) => CurrentWebViewObject?.SetMargins(pixels);

    public static void Close() => CurrentWebViewObject?.Node.Destroy();
}
