namespace Vantrel.Engine.Tweening;

public enum LinkMode { KillOnDestroy, KillOnDisable }

/// <summary>Kills the tweens that were linked to its node, inside the call that hides or destroys the node.</summary>
internal sealed class TweenLink : Component
{
    private readonly OrderedDictionary<Tween, LinkMode> _tweens = [];

    public void Watch(Tween tween, LinkMode mode)
    {
        tween.Link?.Forget(tween);
        tween.Link = this;
        _tweens[tween] = mode;
    }

    public void Forget(Tween tween) => _tweens.Remove(tween);

    /// <summary>Whether the tween must be killed. Tweens ask each frame, because a node that was never active calls no hooks.</summary>
    public bool Breaks(Tween tween) =>
        !this.Alive() || !Node.ActiveInHierarchy && _tweens.GetValueOrDefault(tween) == LinkMode.KillOnDisable;

    protected override void OnDisable()
    {
        foreach (var (tween, _) in _tweens.Where(link => link.Value == LinkMode.KillOnDisable).ToArray())
            tween.Kill();
    }

    protected override void OnDestroy()
    {
        foreach (var tween in _tweens.Keys.ToArray())
            tween.Kill();
    }
}
