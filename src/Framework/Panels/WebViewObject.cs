using System.Net;
using System.Text.RegularExpressions;

namespace Vantrel.Framework.Panels;

/// <summary>Shows the headings and paragraphs of a page on disk as a scrolling text. It never uses the network.</summary>
public sealed class WebViewObject : Component
{
    private static readonly Regex _blocks = new(@"<(h1|p)\b[^>]*>(.*?)</\1\s*>", RegexOptions.Singleline | RegexOptions.IgnoreCase);

    public required ScrollView Scroll { get; init; }

    /// <summary>Builds a heading with that text on the scrolling content.</summary>
    public required Action<string> AddHeading { get; init; }
    public required Action<string> AddParagraph { get; init; }

    /// <summary>In pixels of the view as it is now. The page keeps its share of the view when that is resized.</summary>
    public void SetMargins(Edges pixels)
    {
        var window = Scroll.Node.Rect();
        window.Stretch();
        window.AnchorMin = new Vector2(pixels.Left, pixels.Bottom) / Screen.Size;
        window.AnchorMax = Vector2.One - new Vector2(pixels.Right, pixels.Top) / Screen.Size;
    }

    public void LoadUrl(string url)
    {
        Log.Info($"CallOnStarted[{url}]");
        Array.ForEach(Scroll.Content.Node.Children, block => block.Destroy());
        var isLoaded = Uri.TryCreate(url, UriKind.Absolute, out var address)
            && address.IsFile
            && Files.Attempt(() => Show(File.ReadAllText(address.LocalPath)));
        Log.Info(isLoaded ? $"CallOnLoaded[{url}]" : $"CallOnError[{url}]");
    }

    private void Show(string page)
    {
        foreach (Match block in _blocks.Matches(page))
        {
            var words = Regex.Replace(Regex.Replace(block.Groups[2].Value, "<[^>]*>", ""), @"\s+", " ").Trim();
            (block.Groups[1].Value is "p" or "P" ? AddParagraph : AddHeading)(WebUtility.HtmlDecode(words));
        }
        Layout.Refresh(Scroll.Content);
        Scroll.NormalizedPosition = Vector2.UnitY;
    }
}
