using Vantrel.Game.Core.Audio;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;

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
