using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Home.Celebrations.Rewards;

/// <summary>The place of one reward above an opened chest: how it comes, counts up, moves aside and flies away.</summary>
public sealed class ChestItemView
{
    /// <summary>A slot is drawn large and shown at this scale.</summary>
    public const float ShownScale = 0.35f;

    private const float SettleSeconds = 0.083333f;
    private const float RiseSeconds = 0.3333f;

    private string? _propName;

    public required Node Root { get; init; }

    /// <summary>Shown when the amount has changed.</summary>
    public required Node Particle { get; init; }

    /// <summary>Shown when the item joins others.</summary>
    public required Node NewParticle { get; init; }

    public required Image ItemImage { get; init; }

    public required Text ValueText { get; init; }

    public Vector3 TargetPosition { get; set; }

    /// <summary>The point that the slot passes just before it settles.</summary>
    public Vector3 MiddlePosition { get; set; }

    public required Node NewTip { get; init; }

    public void SetActive(bool active) => Root.SetActive(active);

    public void SetSprite(Sprite? sprite, string propName)
    {
        ItemImage.Sprite = sprite;
        sprite?.With(ItemImage.Filter).PaintAhead(ItemImage.Rect.Size).Detach();
        ItemImage.Enabled = true;
        _propName = propName;
        Particle.SetActive(false);
        NewParticle.SetActive(false);
    }

    public void SetValue(int value) => ValueText.Value = _propName switch
    {
        ItemNames.GoldCoins => $"{value}",
        ItemNames.Power => $"x{value}m",
        _ => $"x{value}",
    };

    public void ShowParticle(bool isNewProp)
    {
        Sounder.Play("ChestReward");
        (isNewProp ? NewParticle : Particle).SetActive(true);
    }

    /// <summary>Shows the slot. An item is marked as new only the first time that it comes out of a chest.</summary>
    public void SetComponentState(string name)
    {
        var isGold = name == ItemNames.GoldCoins;
        if (isGold)
        {
            foreach (var centred in (Node[])[ValueText.Node, Particle])
                centred.LocalPosition = new Vector3(0, centred.LocalPosition.Y, 0);
        }

        var isNew = !isGold && !UIPreferences.GetPropsChestNewState(name);
        NewTip.SetActive(isNew);
        if (isNew)
            UIPreferences.SetPropsChestNewState(name, true);

        ValueText.Alpha = 0;
        SetActive(true);
    }

    /// <summary>The item comes out of the chest.</summary>
    public Sequence Debut(string name)
    {
        SetComponentState(name);
        return DoMove(MiddlePosition, TargetPosition, RiseSeconds + SettleSeconds)
            .Insert(0, Root.ScaleTo(ShownScale, RiseSeconds + SettleSeconds))
            .Insert(0.1f, ValueText.FadeTo(1, 0.15f))
            .Insert(0.1f, ValueText.Node.ScaleTo(1, 0.15f));
    }

    /// <summary>The item appears where it stands, a little too large at first.</summary>
    public Sequence DoAppear() => Tweens.Sequence()
        .Append(Root.ScaleTo(0.4f, RiseSeconds)).Join(ValueText.FadeTo(1, RiseSeconds)).Join(ItemImage.FadeTo(1, RiseSeconds))
        .Append(Root.ScaleTo(ShownScale, 0.16667f));

    public Sequence DoValueChange(int from, int to)
    {
        Particle.SetActive(false);
        var label = ValueText.Node;
        return Tweens.Sequence()
            .Append(label.ScaleTo(1.3f, SettleSeconds)).Append(label.ScaleTo(1.4f, RiseSeconds))
            .Append(Tweens.To(from, to, 0.566667f, SetValue))
            .AppendCallback(() => ShowParticle(isNewProp: false))
            .Append(label.ScaleTo(0.85f, SettleSeconds)).Append(label.ScaleTo(1, 0.066667f))
            .Link(Root);
    }

    public Sequence DoMove(Vector3 middle, Vector3 target, float duration) => Tweens.Sequence()
        .Append(Root.LocalMoveTo(middle, duration - SettleSeconds)).Append(Root.LocalMoveTo(target, SettleSeconds));

    public Sequence DoMoveX(Vector3 middle, Vector3 target, float duration) => Tweens.Sequence()
        .Append(Root.LocalMoveXTo(middle.X, duration - SettleSeconds)).Append(Root.LocalMoveXTo(target.X, SettleSeconds));

    /// <summary>The slot empties, and what it showed flies to its counter or button.</summary>
    public void FlyAway(string name, int total)
    {
        var position = ItemImage.Node.Position;
        var size = ItemImage.Rect.Size * ShownScale;
        ItemImage.Node.Parent!.SetActive(false);

        var isGold = name == ItemNames.GoldCoins;
        Log.Info(isGold ? "Send GoldCoins" : "Send Props");
        AsyncMessage flight = isGold
            ? new AddPointsAsync(new(Distribution.Gold, total, position))
            : new AddPropsAsync(new(name, total, position), size);
        flight.PublishAsync().Detach();
        ChestTracking.UnlimitedLives(name, total, SceneForPower.chestLevel);
    }
}
