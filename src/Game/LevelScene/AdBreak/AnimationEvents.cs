using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.AdBreak;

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
