using Vantrel.Game.Core.Audio;
using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>How the items of a group grow: one shortly after the other, each with a sound and an effect.</summary>
/// <param name="RunAnim">Drives and signals the <see cref="AnimationEvents"/> of the item on which it plays.</param>
/// <param name="BiggyAudio">Sounds as each item begins.</param>
/// <param name="ParticleSystem">The address of the effect.</param>
public sealed record ItemGrowth(Timeline RunAnim, SoundClip BiggyAudio, string ParticleSystem)
{
    private const float ShrinkSeconds = 0.1f;

    private static readonly float[] _delays = [0, 0.13f, 0.23f];

    /// <summary>Grows the group. Its neighbours are slowed meanwhile, so that the growing items do not fling them away.</summary>
    public void Play(IEnumerable<Entity> group, IReadOnlyList<Entity> neighbours)
    {
        foreach (var (item, delay) in group.Zip(_delays))
            Tweens.After(delay, () => PlayAnim(item, neighbours)).Link(item.Node, LinkMode.KillOnDisable);
    }

    private void PlayAnim(Entity item, IReadOnlyList<Entity> neighbours)
    {
        var effect = Assets.Instantiate(ParticleSystem, item.Node).Require<Particles>();
        effect.Pause();
        var player = StatePlayer.Once(RunAnim);
        item.Node.Add(new AnimationEvents(item, neighbours, player, effect));
        item.Node.Add(player);
        Sounder.Instance.Play(AudioReference.Create(BiggyAudio, AudioType.SoundEffect, 1));
    }

    public static void Shrink(Entity item)
    {
        (item as IFocusable)?.SetDefaultScale(EntityFocusData.Default);
        if (item is ICollectable { IsCollectable: true })
            item.Node.ScaleTo(EntityFocusData.Default, ShrinkSeconds);
    }
}

/// <summary>Is added to an item while it grows, carries out the steps of that animation, and removes itself afterwards.</summary>
public sealed class AnimationEvents(Entity currentEntity, IReadOnlyList<Entity> entities, StatePlayer player, Particles effect) : Component
{
    public const float BigScale = 2;

    private const float Drag = 3;
    private const float DragSeconds = 1;

    public void StartEvent()
    {
        // From the start, so that an item from which the pointer slides off while it grows goes on to its new size.
        (currentEntity as IFocusable)?.SetDefaultScale(BigScale);
        SetDrag(Drag);
        Tweens.After(DragSeconds, () => SetDrag(0));
    }

    private void SetDrag(float drag)
    {
        foreach (var entity in entities)
            entity.Node.Get<Body>()?.Drag = drag;
    }

    /// <summary>An item that was collected meanwhile keeps the size of the slot bar.</summary>
    public void Grow(float share)
    {
        if (currentEntity is ICollectable { IsCollectable: true })
            Node.LocalScale = new Vector3(float.Lerp(EntityFocusData.Default, BigScale, share));
    }

    public void PlayParticleSystem() => effect.Play();

    public void EndEvent()
    {
        Grow(1);
        Remove();
    }

    /// <summary>
    /// Removes the animation too, so that an item that was hidden in mid-growth does not grow again when a retry shows it.
    /// </summary>
    protected override void OnDisable()
    {
        player.Remove();
        effect.Node.Destroy();
        Remove();
    }
}
