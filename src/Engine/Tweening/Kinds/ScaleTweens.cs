namespace Vantrel.Engine.Tweening.Kinds;

/// <summary>Tweens of a node's local scale.</summary>
public static class ScaleTweens
{
    extension(Node node)
    {
        public ValueTween<Vector3> ScaleTo(float scale, float duration) => node.ScaleTo(new Vector3(scale), duration);

        public ValueTween<Vector3> ScaleTo(Vector3 scale, float duration) =>
            Tweens.To(() => node.LocalScale, value => node.LocalScale = value, scale, duration, node);

        /// <summary>Swells by <paramref name="punch"/> and springs back; the elasticity is how far it swings past its rest.</summary>
        public Tween PunchScale(Vector3 punch, float duration, int vibrato = 1, float elasticity = 1)
        {
            var jolts = Jolts.Punch(punch, duration, vibrato, elasticity);
            return new ValueTween<Vector3>(node, () => node.LocalScale, value => node.LocalScale = value, default, duration,
                (rest, _, share) => rest + jolts.At(share)).Ease(Ease.Linear);
        }
    }
}
