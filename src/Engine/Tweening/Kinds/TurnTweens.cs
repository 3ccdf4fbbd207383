namespace Vantrel.Engine.Tweening.Kinds;

/// <summary>Tweens of a node's rotation. Angles are in degrees.</summary>
public static class TurnTweens
{
    extension(Node node)
    {
        public ValueTween<Quaternion> LocalRotateTo(Vector3 angles, float duration) =>
            node.LocalRotateTo(Angles.ToRotation(angles), duration);

        public ValueTween<Quaternion> LocalRotateTo(Quaternion rotation, float duration) =>
            new(node, () => node.LocalRotation, value => node.LocalRotation = value, rotation, duration, Quaternion.Slerp);

        /// <summary>Turns through the full angles: 360 is a whole turn, not none.</summary>
        public ValueTween<Vector3> LocalRotateFully(Vector3 angles, float duration) =>
            Tweens.To(() => node.LocalAngles, value => node.LocalAngles = value, angles, duration, node);

        /// <summary>Turns about the node's own axes, keeping the tilt that it starts from.</summary>
        public Tween RotateBy(Vector3 angles, float duration) =>
            new ValueTween<Quaternion>(node, () => node.LocalRotation, value => node.LocalRotation = value, default, duration,
                (start, _, share) => start * Angles.ToRotation(angles * share));
    }
}
