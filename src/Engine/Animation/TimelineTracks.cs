namespace Vantrel.Engine.Animation;

/// <summary>
/// The tracks of a timeline. A key is (time, value) or (time, value, the ease that leads to it). A track holds its first value before
/// its first key and its last value after the last, so two tracks on one property would fight: give all its keys to one.
/// </summary>
public static class TimelineTracks
{
    extension(Timeline timeline)
    {
        /// <summary>The node is on from one time until another, and off outside.</summary>
        public Timeline Active(float from, float until = float.MaxValue) =>
            timeline.Track((node, _) => time => node.SetActive(time >= from - Tween.Tolerance && time < until - Tween.Tolerance));

        public Timeline Inactive() => timeline.Active(float.MaxValue);

        public Timeline X(params CurveKey[] keys) =>
            timeline.Number((node, x) => node.LocalPosition = node.LocalPosition with { X = x }, keys);

        public Timeline Y(params CurveKey[] keys) =>
            timeline.Number((node, y) => node.LocalPosition = node.LocalPosition with { Y = y }, keys);

        /// <summary>Shifts an interface element from wherever its layout puts it.</summary>
        public Timeline OffsetX(params CurveKey[] keys) =>
            timeline.Number<Rect>((rect, x) => rect.Offset = rect.Offset with { X = x }, keys);

        public Timeline OffsetY(params CurveKey[] keys) =>
            timeline.Number<Rect>((rect, y) => rect.Offset = rect.Offset with { Y = y }, keys);

        public Timeline Scale(params CurveKey[] keys) => timeline.Number((node, scale) => node.LocalScale = new Vector3(scale), keys);

        public Timeline ScaleX(params CurveKey[] keys) =>
            timeline.Number((node, x) => node.LocalScale = node.LocalScale with { X = x }, keys);

        public Timeline ScaleY(params CurveKey[] keys) =>
            timeline.Number((node, y) => node.LocalScale = node.LocalScale with { Y = y }, keys);

        /// <summary>Scales the height by the keys and the width the opposite way, so that the node bulges when it is pressed.</summary>
        public Timeline Squash(params CurveKey[] keys) =>
            timeline.Number((node, y) => node.LocalScale = new Vector3(2 - y, y, 2 - y), keys);

        /// <summary>Degrees about z: on a canvas, anticlockwise.</summary>
        public Timeline Angle(params CurveKey[] keys) =>
            timeline.Number((node, z) => node.LocalAngles = node.LocalAngles with { Z = z }, keys);

        public Timeline AngleY(params CurveKey[] keys) =>
            timeline.Number((node, y) => node.LocalAngles = node.LocalAngles with { Y = y }, keys);

        /// <summary>Fades the node's group, or a graphic without children; any other node is given a group.</summary>
        public Timeline Alpha(params CurveKey[] keys)
        {
            var curve = new Curve(keys);
            return timeline.Track((node, _) =>
            {
                var group = node.Get<Group>();
                if (group is null && node.ChildCount == 0 && node.Get<Graphic>() is { } graphic)
                    return time => graphic.Alpha = curve.Evaluate(time);
                group ??= node.Add(new Group());
                return time => group.Alpha = curve.Evaluate(time);
            });
        }

        public Timeline Number(Action<Node, float> write, params CurveKey[] keys)
        {
            var curve = new Curve(keys);
            return timeline.Track((node, _) => time => write(node, curve.Evaluate(time)));
        }

        /// <summary>Drives a number of the first such component on the node or below it.</summary>
        public Timeline Number<T>(Action<T, float> write, params CurveKey[] keys) where T : Component
        {
            var curve = new Curve(keys);
            return timeline.Needing<T>().Track((node, _) =>
                node.GetBelow<T>() is { } component ? time => write(component, curve.Evaluate(time)) : null);
        }

        /// <summary>
        /// Keeps the node between two others, bound or found by path: at key value 0 on the first, at 1 on the second.
        /// <paramref name="bow"/> is how far the way bends upwards, in world units.
        /// </summary>
        public Timeline Between(string from, string to, float bow, params CurveKey[] keys)
        {
            var curve = new Curve(keys);
            timeline.Needing(from).Needing(to);
            return timeline.Track((node, find) => (find(from), find(to)) is not ({ } start, { } end) ? null : time =>
            {
                var share = curve.Evaluate(time);
                node.Position = Vector3.Lerp(start.Position, end.Position, share) + Vector3.UnitY * (4 * bow * share * (1 - share));
            });
        }
    }
}
