/*
 * Builds tweens that read and write a node's position, in world or local space. Whole-vector and
 * single-axis moves go through Tweens.To, while paths and shakes construct a ValueTween whose own
 * blend function works out each position from the start value. For those two the end value is a
 * mere default that the blend ignores.
 */
namespace Vantrel.Engine.Tweening.Kinds;

/// <summary>Tweens of a node's position.</summary>
public static class MoveTweens
{
    extension(Node node)
    {
        public ValueTween<Vector3> MoveTo(Vector3 position, float duration) =>
            Tweens.To(() => node.Position, value => node.Position = value, position, duration, node);

        public ValueTween<Vector3> LocalMoveTo(Vector3 position, float duration) =>
            Tweens.To(() => node.LocalPosition, value => node.LocalPosition = value, position, duration, node);

        public ValueTween<float> MoveXTo(float x, float duration) => WorldAxis(node, 0, x, duration);

        public ValueTween<float> MoveYTo(float y, float duration) => WorldAxis(node, 1, y, duration);

        public ValueTween<float> LocalMoveXTo(float x, float duration) => LocalAxis(node, 0, x, duration);

        public ValueTween<float> LocalMoveYTo(float y, float duration) => LocalAxis(node, 1, y, duration);

        public ValueTween<float> LocalMoveZTo(float z, float duration) => LocalAxis(node, 2, z, duration);

        /// <summary>Moves in an arc, because x and y each follow their own curve.</summary>
        public Sequence MoveTo(Vector3 position, float duration, Curve x, Curve y) =>
            Tweens.Sequence().For(node).Join(node.MoveXTo(position.X, duration).Ease(x)).Join(node.MoveYTo(position.Y, duration).Ease(y));

        /// <summary>Moves at an even pace from where the node stands along the points, without turning it.</summary>
        public Tween MoveAlong(IReadOnlyList<Vector3> points, float duration, PathKind kind = PathKind.Straight) =>
            Follow(node, () => node.Position, value => node.Position = value, [.. points], duration, kind);

        /// <summary>Jolts the node <paramref name="vibrato"/> times a second in the plane it faces, and ends where it began.</summary>
        public Tween ShakePosition(float duration = 1, float strength = 3, int vibrato = 10, float randomness = 90, bool fadeOut = true)
        {
            // The offsets are worked out once, here, so the lambda below only looks them up. With
            // the defaults, 10 jolts a second for 1 second make 10 jolts.
            var jolts = Jolts.Shake(duration, strength, vibrato, randomness, fadeOut);
            // The offset is added to the start value, not to the current position, so jolts do not
            // pile up. It is turned by the rotation of the moment. The linear ease leaves the
            // pacing to Jolts, which eases each jolt itself.
            return new ValueTween<Vector3>(node, () => node.LocalPosition, value => node.LocalPosition = value, default, duration,
                (rest, _, share) => rest + Vector3.Transform(jolts.At(share), node.LocalRotation)).Ease(Ease.Linear);
        }
    }

    /// <summary>
    /// Each write takes the current position and replaces one element, so an x tween and a y tween
    /// can run together without undoing each other.
    /// </summary>
    private static ValueTween<float> WorldAxis(Node node, int axis, float end, float duration) =>
        Tweens.To(() => node.Position[axis], value => node.Position = node.Position.WithElement(axis, value), end, duration, node);

    private static ValueTween<float> LocalAxis(Node node, int axis, float end, float duration) => Tweens.To(
        () => node.LocalPosition[axis], value => node.LocalPosition = node.LocalPosition.WithElement(axis, value), end, duration, node);

    private static ValueTween<Vector3> Follow(
        Node node, Func<Vector3> read, Action<Vector3> write, Vector3[] points, float duration, PathKind kind)
    {
        // Subdivide reads three points from each chunk, so 6 points make two segments, but 4 would
        // leave a chunk of one and fail in the middle of the tween. Checking here fails at the
        // call instead.
        if (kind == PathKind.CubicBezier && points.Length % 3 != 0)
            throw new ArgumentException(
                "A Bezier path needs three points for each segment: two control points and its end.", nameof(points));
        TweenPath? path = null;
        // The path is built at the first evaluation, because the start value is not known before
        // then, and later evaluations reuse it.
        return new(node, read, write, default, duration, (start, _, share) => (path ??= new TweenPath(start, points, kind)).At(share));
    }
}
