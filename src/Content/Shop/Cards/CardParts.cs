namespace Vantrel.Content.Shop.Cards;

/// <summary>What the shop's cards and dialogs are put together from.</summary>
internal static class CardParts
{
    /// <summary>The width of every card in a list.</summary>
    public const float Width = 1010;

    /// <summary>The ground of goods on a cream sheet.</summary>
    public static CardShape Tile { get; } = new(Tone.Cream with { Top = Color.Hex(0xFFF0CF), Bottom = Color.Hex(0xFBDFAC) }, 36, 8);

    extension(Node parent)
    {
        /// <summary>Makes a template's root a card that its list can fade.</summary>
        public Node AsCard(float height, float width = Width) => parent.Sized(width, height).Add(new Group()).Node;

        /// <summary>One line of goods: "Icon", and "Amount" over its lower edge.</summary>
        public Node Goods(float x, float y, float size, string name = "Goods") => parent.Part(name, x, y).AsGoods(size);

        public Node AsGoods(float size, string icon = "GoldCoins", string amount = "")
        {
            parent.Sized(size, size * 1.2f).Icon(icon, size / 2, size / 2, size);
            parent.Label(amount, size / 2, size * 1.02f, 20 + size * 0.19f).Named("Amount");
            return parent;
        }

        /// <summary>A stopwatch and a running time, on a pill that is hidden when there is no time limit.</summary>
        public Text Countdown(float x, float y)
        {
            var pill = parent.Image(PillShape.Solid, x, y, 284, 62).Named("Timer").Node;
            pill.Icon("Stopwatch", 12, 29, 84);
            return pill.Label("02:00:00", 162, 31, 40).AsClock();
        }

        public KitButton BuyButton(float x, float y, float width, float height = 112) =>
            parent.Button("Buy", x, y, Tone.Green, width, height).Costly();

        public Text Plus(float x, float y, Tone tone, float size = 80) => parent.Label("+", x, y, size, tone);
    }
}
