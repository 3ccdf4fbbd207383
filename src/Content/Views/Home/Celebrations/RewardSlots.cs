/*
 * Makes the slots for one, two or three rewards, and one more for a new reward, under the given
 * parent. Slots in a row start on the same spot; their different x goes only into the target and
 * middle positions, which are for the later move.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Home.Celebrations.Rewards;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>The places of one, two and three rewards above a chest. The rewards start hidden in the chest's mouth.</summary>
internal static class RewardSlots
{
    private const float Size = 570;
    private const float MouthY = -190;
    private const float RowY = 260;
    private const float Overshoot = 40;

    public static ChestRewardSlots AddTo(Node parent) => parent.Add(new ChestRewardSlots
    {
        RewardItems1 = Row(parent, 0),
        RewardItems2 = Row(parent, -190, 190),
        RewardItems3 = Row(parent, -300, 0, 300),
        NewReward = Slot(parent, 0, startY: RowY),
    });

    private static ChestItemView[] Row(Node parent, params float[] places) => [.. places.Select(x => Slot(parent, x, MouthY))];

    private static ChestItemView Slot(Node parent, float x, float startY)
    {
        const float Middle = Size / 2;
        // Node positions grow downwards, hence the minus: the mouth's -190 gives 190, below the
        // parent's origin, while the new reward already starts at row height.
        var root = parent.Part("Slot", 0, -startY, Size, Size).Hidden();
        root.Halo(Middle, Middle, 460, 460, Palette.White(0.5f), 70);
        return new ChestItemView
        {
            Root = root,
            ItemImage = root.Icon("GoldCoins", Middle, Middle, Size),
            ValueText = root.Label("", Middle + 40, Size + 50, 190),
            NewTip = root.Badge("NEW", Size - 30, 20, 96).Node.Hidden(),
            Particle = Effect(root, "Effects/ItemChange"),
            NewParticle = Effect(root, "Effects/ItemNew"),
            TargetPosition = new Vector3(x, RowY, 0),
            MiddlePosition = new Vector3(x, RowY + Overshoot, 0),
        };
    }

    /// <summary>
    /// Dividing by ShownScale cancels the scale of a shown slot, so the effect comes out at its
    /// normal size.
    /// </summary>
    private static Node Effect(Node slot, string address) =>
        slot.AddEffect(address, active: false).With(effect => effect.Scale = Particles.NormalScale / ChestItemView.ShownScale).Node;
}
