using Vantrel.Game.Core.Widgets.Boosters;

namespace Vantrel.Content.Views;

/// <summary>The card on which a chest shows one of its rewards.</summary>
internal static class RewardSlotLook
{
    /// <summary>Builds a hidden card. <paramref name="size"/> is its width.</summary>
    public static RewardItem RewardSlot(this Node parent, float x, float y, float size)
    {
        var slot = parent.Part("Reward", x, y).Hidden();
        return new RewardItem
        {
            Root = slot,
            BackgroundImage = slot.Card(0, 0, size, 1.2f * size),
            ItemImage = slot.Icon("GoldCoins", 0, -0.14f * size, 0.7f * size),
            ValueText = slot.Label("+0", 0, 0.36f * size, 0.26f * size),
        };
    }
}
