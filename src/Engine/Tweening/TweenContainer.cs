namespace Vantrel.Engine.Tweening;

/// <summary>Holds running tweens so that they can be ended together; each leaves when it ends.</summary>
public sealed class TweenContainer : IDisposable
{
    private readonly List<Tween> _tweens = [];

    public void Add(Tween? tween)
    {
        if (tween is not { IsActive: true })
            return;
        _tweens.Add(tween);
        tween.Killed += ended => _tweens.Remove(ended);
    }

    public void KillAll(bool complete = false, bool callbacks = true) => Tweens.Kill([.. _tweens], complete, callbacks);

    public void Dispose() => KillAll();
}
