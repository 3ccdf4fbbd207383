using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

public enum ItemViewType { Multiple, Double, Single, RemoveAdsPair, RewardVideo, FreeGold }

public sealed record ItemView(ItemViewType ViewType, Template Prefab);

/// <summary>A scrolling column of cards. It keeps no model: its children are its state.</summary>
public sealed class ShopListView : Component
{
    private const float FadeTime = 0.34f;
    private const float FadedScale = 0.6f;
    private const float CloseTime = 0.2f;

    /// <summary>A list that has been scrolled by less than this looks as if it were at its top.</summary>
    private const float TopScroll = 20;

    private readonly HashSet<Node> _leaving = [];
    private long _firstEnd = long.MaxValue;

    /// <summary>Raised with the card, its bundle and the bundle's index, after each is bound.</summary>
    public event Action<BasicBundleController, Bundle, int>? OnItemBindSuccessEvent;

    public required ScrollView ScrollView { get; init; }
    public required IReadOnlyList<ItemView> ItemViews { get; init; }

    /// <summary>The analytics scene of the cards that are made from now on.</summary>
    public string? Scene { get; set; }

    public Node ListViewContainer => ScrollView.Content.Node;

    /// <summary>
    /// While the list is shown, one of its packs has run out. That pack leaves by itself, and the list's owner can now set the bundles
    /// anew, so that the next pack takes its place. That waits until the list rests at its top, for a player who reads further down, and
    /// until the pointer is let go: it may hold the list, or press a card's button.
    /// </summary>
    public bool IsNextPackDue =>
        IsActiveAndEnabled && !BundleManager.AdLoading && _firstEnd < BundleStorage.GetTimeSeconds()
        && !Pointer.IsDown && ScrollView.IsAtRest && IsAtTop;

    private bool IsAtTop => ScrollView.Scrolled < TopScroll;

    public void SetScene(string? sceneName) => Scene = sceneName;

    /// <summary>
    /// Replaces the cards and goes to the top, unless the list looks as if it were there. Without any bundle the list stays as it is.
    /// </summary>
    public void SetBundles(IReadOnlyList<Bundle> bundles)
    {
        _firstEnd = long.MaxValue;
        if (bundles.Count == 0)
            return;
        _leaving.Clear();
        Array.ForEach(ListViewContainer.Children, item => item.Destroy());
        if (!IsAtTop)
            ScrollView.NormalizedPosition = Vector2.One;
        foreach (var (index, bundle) in bundles.Index())
            Add(bundle, index);
    }

    /// <summary>Puts more cards below those that are there. The large ones stay there too, and do not arrive at the top.</summary>
    public void AddBundles(IReadOnlyList<Bundle> bundles)
    {
        foreach (var bundle in bundles)
            Add(bundle, ListViewContainer.ChildCount).Node.Get<UltraAnimator>()?.Remove();
    }

    private BasicBundleController Add(Bundle bundle, int index)
    {
        var card = CardFor(KindOf(bundle));
        bundle.StartBundleTimeNeeded();
        card.BindBundle(bundle);
        OnItemBindSuccessEvent?.Invoke(card, bundle, index);
        if (bundle.LimitedTime > 0)
            _firstEnd = Math.Min(_firstEnd, bundle.EndTime);
        return card;
    }

    private static ItemViewType KindOf(Bundle bundle) => (bundle.Products.Count, bundle.Category) switch
    {
        ( > 2, _) => ItemViewType.Multiple,
        (_, BundleCategory.RemoveADOrPack) => ItemViewType.RemoveAdsPair,
        (2, _) => ItemViewType.Double,
        (_, BundleCategory.CoinAD) => ItemViewType.RewardVideo,
        (_, BundleCategory.DailyFree) => ItemViewType.FreeGold,
        _ => ItemViewType.Single,
    };

    private BasicBundleController CardFor(ItemViewType kind)
    {
        if (kind == ItemViewType.RemoveAdsPair && ListViewContainer.GetBelow<AdsPackController>() is { } shared)
            return shared;
        var template = ItemViews.FirstOrDefault(view => view.ViewType == kind)?.Prefab
            ?? throw new NotSupportedException($"Not found prefab for {kind}");
        var card = template.Instantiate(ListViewContainer).Require<BasicBundleController>();
        card.Scene = Scene;
        card.BundlePurchaseEvent += RemoveShopItemIfNeeded;
        return card;
    }

    /// <summary>
    /// Colours a gold or a pink pack that is among the first two bundles. It is meant for <see cref="OnItemBindSuccessEvent"/>.
    /// </summary>
    public static void StyleLeadingPacks(BasicBundleController card, Bundle bundle, int index) => (card as IStateSwitcher)?.SetState(
        index > 1 ? StateImage.State.Basic
        : BundleManager.IsGoldPackage(bundle.ProductId) ? StateImage.State.Advance
        : BundleManager.IsPinkPackage(bundle.ProductId) ? StateImage.State.Special
        : StateImage.State.Basic);

    /// <summary>Tells the owner of the card's list that a limited or unique offer is over.</summary>
    public static void RemoveShopItemIfNeeded(BasicBundleController card)
    {
        if (card is { IsDestroyed: false, Bundle: { LimitedTime: > 0 } or { Unique: true } }
            && card.Node.GetAbove<ShopListView>() is { } list && !list._leaving.Contains(card.Node))
        {
            BundleTimeoutMessage.CreateInstance(list, card.Node.SiblingIndex).Publish();
        }
    }

    /// <summary>Fades the item out, and then closes the gap. What lies above the window goes unseen.</summary>
    public void DeleteItem(int index)
    {
        var item = ListViewContainer.Child(index);
        if (item.Rect().OnScreen().Min.Y >= ScrollView.Rect.OnScreen().Max.Y)
        {
            ScrollView.ChangeAbove(item.Destroy);
            return;
        }

        var group = item.Require<Group>();
        _leaving.Add(item);
        group.Interactable = false;
        Tweens.Sequence()
            .Append(item.ScaleTo(FadedScale, FadeTime)).Join(group.FadeTo(0, FadeTime))
            .AppendCallback(() => CloseHiddenPart(item))
            .Append(item.Rect().HeightTo(0, CloseTime))
            .Unscaled().Link(item).WhenCompleted(item.Destroy);
    }

    /// <summary>Cuts an item that has faded out down to its part in the window, or the cards under it would leave the window too.</summary>
    private void CloseHiddenPart(Node item)
    {
        item.LocalScale = Vector3.One;
        var place = item.Rect().OnScreen();
        var hidden = Math.Clamp((place.Max.Y - ScrollView.Rect.OnScreen().Max.Y) / place.Size.Y, 0, 1);
        ScrollView.ChangeAbove(() => item.Rect().SetHeight((1 - hidden) * item.Rect().Size.Y));
    }
}
