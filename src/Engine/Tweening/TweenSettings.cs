namespace Vantrel.Engine.Tweening;

/// <summary>The settings that are chained onto a tween right after making it.</summary>
public static class TweenSettings
{
    extension<T>(T tween) where T : Tween
    {
        public T Ease(Ease ease)
        {
            tween.NamedEase = ease;
            tween.EaseCurve = null;
            return tween;
        }

        /// <summary>Eases by an authored curve, stretched so that its last key falls on the tween's end.</summary>
        public T Ease(Curve curve)
        {
            tween.EaseCurve = curve;
            return tween;
        }

        public T Delay(float seconds)
        {
            tween.DelayTime = Math.Max(0, seconds);
            return tween;
        }

        /// <summary>Plays this many rounds, each direction of a yoyo being one. With none or fewer the tween is left out.</summary>
        public T Loops(int rounds, LoopKind kind = LoopKind.Restart)
        {
            tween.Rounds = rounds;
            tween.LoopKind = kind;
            tween.IsEndless = false;
            return tween;
        }

        public T LoopForever(LoopKind kind = LoopKind.Restart)
        {
            tween.Rounds = 1;
            tween.LoopKind = kind;
            tween.IsEndless = true;
            return tween;
        }

        /// <summary>Keeps the tween running while the time scale is 0. Set on a sequence, it holds for all steps.</summary>
        public T Unscaled(bool unscaled = true)
        {
            tween.IsUnscaled = unscaled;
            return tween;
        }

        /// <summary>Names the target by which <see cref="Tweens.Kill(object, bool)"/> finds the tween.</summary>
        public T For(object? target)
        {
            tween.Target = target;
            return tween;
        }

        public T Link(Node node, LinkMode mode = LinkMode.KillOnDestroy)
        {
            if (node.Alive())
                node.GetOrAdd<TweenLink>().Watch(tween, mode);
            else
                tween.Target = node;
            return tween;
        }

        public T AddTo(TweenContainer container)
        {
            container.Add(tween);
            return tween;
        }

        public T WhenStarted(Action? callback)
        {
            tween.OnStart += callback;
            return tween;
        }

        public T WhenUpdated(Action? callback)
        {
            tween.OnUpdate += callback;
            return tween;
        }

        public T WhenCompleted(Action? callback)
        {
            tween.OnComplete += callback;
            return tween;
        }

        public T WhenKilled(Action? callback)
        {
            tween.OnKill += callback;
            return tween;
        }
    }
}
