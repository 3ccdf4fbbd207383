/*
 * Lays two offers side by side and ties their buttons to one AdsPackController. Build makes the
 * list card and calls AddOffers, which a dialog can also call with its own parent, offer width and
 * timer. AddOffers has Offer make both halves, adds the icons, and returns the controller for
 * further settings such as the scene.
 */
using Vantrel.Game.Shop.Cards;

namespace Vantrel.Content.Shop.Cards;

/// <summary>The two ways to remove ads, as a card of a list or on a dialog's sheet.</summary>
internal static class AdsPackCard
{
    public const string Title = "Remove ads";
    public const float OfferHeight = 400;

    private const float Height = 580;

    public static void Build(Node root)
    {
        root.AsCard(Height).Panel(CardParts.Width / 2, Height / 2, CardParts.Width, Height, Tone.Violet);
        root.Label(Title, 48, 52, 60, Tone.Violet).Left();
        AddOffers(root, y: 320, offerWidth: 448, root.Countdown(CardParts.Width - 182, 51));
    }

    public static AdsPackController AddOffers(Node parent, float y, float offerWidth, Text timer)
    {
        // The parent must have its size by now, since the offers are placed from its middle. On
        // the card of 1010 with offers of 448 the centres are 505 - 224 - 10 = 271 and 739, which
        // leaves a gap of 20.
        var middle = parent.Rect().Size.X / 2;
        var half = offerWidth / 2;
        var left = Offer(parent, "Left", middle - half - 10, y, offerWidth);
        var right = Offer(parent, "Right", middle + half + 10, y, offerWidth);
        left.Node.Icon("NoAds", half, 164, 170);
        right.Node.Icon("NoAds", half - 110, 164, 150);
        right.Node.Plus(half, 164, Tone.Violet, 64);
        right.Node.Part("Gold", half + 110, 160).AsGoods(128, "Gold1000", "500");
        var card = parent.Add(new AdsPackController
        {
            FirstPackTitle = left.Title,
            FirstPackButtonText = left.Buy.Caption,
            SecondPackTitle = right.Title,
            SecondPackButtonText = right.Buy.Caption,
            TimerText = timer,
        });
        left.Buy.OnClick(card.PurchaseLeft);
        right.Buy.OnClick(card.PurchaseRight);
        return card;
    }

    private static (Node Node, Text Title, KitButton Buy) Offer(Node parent, string name, float x, float y, float width)
    {
        var offer = parent.Image(CardParts.Tile, x, y, width, OfferHeight).Named(name).Node;
        var title = offer.Plain("", width / 2, 48, 44, Palette.Ink).Within(width - 40);
        return (offer, title, offer.BuyButton(width / 2, 316, width - 80, 104));
    }
}
