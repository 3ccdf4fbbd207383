/*
 * Plays the dialog that follows a successful purchase, for the bundle in its route's BundleResult.
 * Entering the route blocks input, lays out up to seven goods, still hidden, in one or two rows,
 * and then reveals them and the close button in turn; only then is input allowed again. Closing
 * fades the dialog out, goes back a route and reports to the BundleResult, which lets the selling
 * card raise its purchase event.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop;

/// <summary>Shows the goods that were just granted, one by one.</summary>
public sealed class BundleSuccessController : BaseView
{
    public const string Path = "/BundleSuccess";

    private const int MostGoods = 7;
    private const float RevealStep = 0.17f;
    private const float CloseTime = 0.34f;
    private const float LoneRowY = -121;

    /// <summary>The spacing of both rows, for one to seven goods.</summary>
    private static readonly (float Upper, float Lower)[] _spacings = [(0, 0), (68, 0), (48, 0), (90, 90), (48, 48), (48, 48), (48, 50)];

    /// <summary>
    /// The template for one of the goods. Like the two larger ones, it has a child "Target" that holds "Icon" and "Amount".
    /// </summary>
    public required Template SmallGoods { get; init; }
    public required Template MiddleGoods { get; init; }
    public required Template LargeGoods { get; init; }
    public required StackLayout RowLine1 { get; init; }
    public required StackLayout RowLine2 { get; init; }
    public Node ButtonObject { get; set; } = null!;

    /// <summary>What shrinks away at the end.</summary>
    public Node[] ContentObjects { get; set; } = [];

    /// <summary>
    /// Null if the route carries anything else; then no goods appear, only the button, and closing
    /// reports to nobody.
    /// </summary>
    private BundleResult? Result => Route.ObjectParameter as BundleResult;

    public override Task OnRouteEnterAsync()
    {
        DisableInteract();
        SetGoods(Result?.Bundle.Products ?? []).Detach();
        return base.OnRouteEnterAsync();
    }

    private Task SetGoods(IEnumerable<Goods> goods) => Reveal(LayOut([.. goods.Take(MostGoods)]));

    private Node[] LayOut(Goods[] goods)
    {
        // Up to three goods share the upper row. From four on, half of them, rounded down, go
        // there: five split into 2 and 3, seven into 3 and 4.
        var upperCount = goods.Length > 3 ? goods.Length / 2 : goods.Length;
        var template = goods.Length switch { <= 2 => LargeGoods, < MostGoods => MiddleGoods, _ => SmallGoods };
        (RowLine1.Spacing, RowLine2.Spacing) = _spacings.ElementAtOrDefault(goods.Length - 1);
        if (upperCount == goods.Length)
        {
            RowLine2.Node.SetActive(false);
            RowLine1.Node.Rect().AnchoredPosition = RowLine1.Node.Rect().AnchoredPosition with { Y = LoneRowY };
        }
        return [.. goods.Select((line, index) => Prepare(template, index < upperCount ? RowLine1 : RowLine2, line))];
    }

    private static Node Prepare(Template template, StackLayout row, Goods goods)
    {
        var target = template.Instantiate(row.Node).Find("Target")!;
        target.ShowGoods(goods);
        target.SetActive(false);
        return target;
    }

    private async Task Reveal(Node[] targets)
    {
        foreach (var node in targets.Append(ButtonObject))
        {
            // With seven goods and the button, eight steps of 0.17 s keep input blocked for about
            // 1.4 s.
            await Wait.RealSeconds(RevealStep, Token);
            node.SetActive(true);
        }
        EnableInteract();
    }

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () =>
    {
        DisableInteract();
        Tweens.Sequence()
            .Join(CanvasGroup?.FadeTo(0, CloseTime))
            .Join(Tweens.To(1f, 0f, CloseTime, scale => Array.ForEach(ContentObjects, node => node.LocalScale = new Vector3(scale))))
            .Unscaled().Link(Node).WhenCompleted(Leave);
    });

    private void Leave()
    {
        // The route is popped first because the callback can reach cards whose purchase handler
        // calls Back itself, and that call has to close their own dialog, not this one.
        Router.Back();
        Result?.OnBundleResultClosed();
    }
}
