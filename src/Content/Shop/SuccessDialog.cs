using Vantrel.Content.Shop.Cards;
using Vantrel.Game.Shop;

namespace Vantrel.Content.Shop;

/// <summary>The screen after a purchase: a ribbon, the goods in rays, and "Collect".</summary>
internal static class SuccessDialog
{
    /// <summary>The y from which the rows of goods are placed. A single row moves down to the middle of the rays.</summary>
    private const float RowsY = 820;
    private const float Middle = 940;

    public static void Register() => Assets.RegisterTemplate("Views/BundleSuccessDialog", Build);

    private static void Build(Node root)
    {
        root.AsScreen().Night();
        var content = root.Overlay("Content");
        content.Halo(540, Middle, 700, 620, Tone.Pink.Bottom.WithAlpha(0.5f), 130);
        content.Rays(540, Middle, 1400).Tinted(Tone.Violet.Top);
        content.Halo(540, Middle, 360, 360, Palette.White(0.5f), 90);
        content.Ribbon("You got", 540, 420, 620, 170);
        var rows = content.Part("Rows", 540, RowsY);
        var view = root.Add(new BundleSuccessController
        {
            SmallGoods = Item(190),
            MiddleGoods = Item(230),
            LargeGoods = Item(340),
            RowLine1 = rows.Row(0, -30, name: "Row1").Require<StackLayout>(),
            RowLine2 = rows.Row(0, 280, name: "Row2").Require<StackLayout>(),
            ContentObjects = [content],
        });
        view.ButtonObject = content.Button("Collect", 540, 1500, Tone.Green, 600, 180).OnClick(view.OnCloseClick).OnEscape().Hidden().Node;
        view.ButtonObject.Add(new PopIn());
    }

    private static Template Item(float size) =>
        new("Goods", root => root.Sized(size, size * 1.2f).Overlay("Target").AsGoods(size).Add(new PopIn()));

    /// <summary>Springs up when it is shown.</summary>
    private sealed class PopIn : Component
    {
        protected override void OnEnable() =>
            Node.ScaleTo(1, 0.25f).From(new Vector3(0.3f)).Ease(Ease.OutBack).Unscaled().Link(Node, LinkMode.KillOnDisable);
    }
}
