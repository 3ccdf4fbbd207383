using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>A card whose list chooses its colour.</summary>
public interface IStateSwitcher
{
    void SetState(StateImage.State state);
}

/// <summary>What the two large cards share: a title, a tag, a countdown, and a ground in one of three colours.</summary>
public abstract class UltraCard : BasicBundleController, IStateSwitcher
{
    public GlyphtexOGUIEntrance TitleText { get; set; } = null!;
    public Text? TagText { get; set; }
    public Text? TimerText { get; set; }
    public StateImage RootStateImage { get; set; } = null!;

    /// <summary>The gleam that runs over every ground but the basic one.</summary>
    public Node? ForegroundObject { get; set; }
    public Color BasicBorderColor { get; set; }
    public Color AdvancedBorderColor { get; set; }
    public Color SpecialBorderColor { get; set; }

    protected override void OnCreate() => RootStateImage.AddSynchronizedEvents(ShowState);

    private void ShowState(StateImage.State state)
    {
        var (outline, gleam) = state switch
        {
            StateImage.State.Advance => (AdvancedBorderColor, 0.5f),
            StateImage.State.Special => (SpecialBorderColor, 0.2f),
            _ => (BasicBorderColor, 0),
        };
        TitleText.SetBorderColor(outline);
        ForegroundObject?.SetActive(gleam > 0);
        ForegroundObject?.Get<Group>()?.Alpha = gleam;
    }

    public void SetState(StateImage.State state) => RootStateImage.CurrentState = state;

    protected override void Bind(Bundle bundle)
    {
        StartTimer(TimerText);
        TagText.ShowTag(bundle.Tag);
        TitleText.Value = bundle.LocalizedName;
    }
}

/// <summary>The large card of exactly two goods. Dialogs embed it too.</summary>
public sealed class UltraBundleController : UltraCard
{
    public required Image FirstGoodsIcon { get; init; }
    public required Text FirstGoodsAmount { get; init; }
    public required Image SecondGoodsIcon { get; init; }
    public required Text SecondGoodsAmount { get; init; }

    protected override void Bind(Bundle bundle)
    {
        if (bundle.Products is not [var first, var second])
            throw new ArgumentException($"The bundle {bundle} needs exactly two goods for this card.");
        base.Bind(bundle);
        FirstGoodsIcon.Sprite = Catalogue.GetBigGoodsIconAdapted(first);
        FirstGoodsAmount.Value = first.GetDisplayCount();
        SecondGoodsIcon.Sprite = Catalogue.GetBigGoodsIconAdapted(second);
        SecondGoodsAmount.Value = second.GetDisplayCount();
    }
}

/// <summary>The large card of a pack with any number of goods.</summary>
public sealed class UltraBundleMultiController : UltraCard
{
    public required Node GoodsParent { get; init; }

    /// <summary>Has the children "Icon" and "Amount", and a ground that follows the card's state.</summary>
    public required Template GoodsItem { get; init; }
    public required Image IconImage { get; init; }

    protected override void Bind(Bundle bundle)
    {
        base.Bind(bundle);
        Array.ForEach(GoodsParent.Children, earlier => earlier.Destroy());
        foreach (var goods in bundle.Products)
        {
            var item = GoodsItem.Instantiate(GoodsParent);
            item.ShowGoods(goods, Catalogue.GetGoodsIcon(goods.Things));
            RootStateImage.AddSynchronizedEvents(item.Require<StateImage>().OnStateChanged);
        }
        IconImage.Sprite = Catalogue.GetBoxSkin(bundle.ProductId) ?? IconImage.Sprite;
    }
}

/// <summary>Moves a large card to the top of its list, and lets it drop into place there.</summary>
public sealed class UltraAnimator : Component
{
    private const float Duration = 0.34f;
    private const float Drop = 230;
    private const float StartScale = 0.8f;

    protected override void OnStart()
    {
        Node.SetAsFirstSibling();
        Tweens.Sequence()
            .Join(Node.Require<Group>().FadeTo(1, Duration).From(0))
            .Join(Node.Rect().OffsetTo(Vector2.Zero, Duration).From(new Vector2(0, Drop)))
            .Join(Node.ScaleTo(1, Duration).From(new Vector3(StartScale)))
            .Unscaled().Link(Node);
    }
}
