/*
 * Goes depth first, a node before its children and earlier children before later ones, so Canvases
 * finds the topmost element by searching from the end. Clip, alpha and tap state are passed down
 * by value, which keeps siblings from affecting each other.
 */
namespace Vantrel.Engine.Interface;

/// <summary>Lists the enabled elements of one canvas from back to front.</summary>
internal readonly struct CanvasWalk(Canvas canvas, List<Placement> found)
{
    private readonly Matrix4x4 _worldToScreen = canvas.WorldToScreen;

    public void Run()
    {
        var inherited = new Inherited(Canvases.View, 1, true);
        // Groups and clips above a nested canvas still apply to it: two alphas of 0.5 leave 0.25.
        for (var above = canvas.Node.Parent; above is not null; above = above.Parent)
            inherited = Through(above, inherited);
        Visit(canvas.Node, inherited);
    }

    private void Visit(Node node, Inherited inherited)
    {
        // Applied before the elements are listed, so a group also covers elements that precede it
        // on its own node.
        inherited = Through(node, inherited);
        for (var i = 0; i < node.Components.Length; i++)
        {
            if (node.Components[i] is not Element { Enabled: true } element)
                continue;
            var takesTaps = inherited.TakesTaps && element.CatchesTaps;
            found.Add(new Placement(element, Canvas.Flatten(node, _worldToScreen), inherited.Clip, inherited.Alpha, takesTaps));
        }
        for (var i = 0; i < node.ChildCount; i++)
        {
            var child = node.Child(i);
            // A nested canvas lists its own subtree; visiting it here would place those elements
            // twice.
            if (child.ActiveSelf && child.Get<Canvas>() is null)
                Visit(child, inherited);
        }
    }

    private Inherited Through(Node node, Inherited state)
    {
        for (var i = 0; i < node.Components.Length; i++)
        {
            state = node.Components[i] switch
            {
                Group { Enabled: true } group =>
                    state with { Alpha = state.Alpha * group.Alpha, TakesTaps = state.TakesTaps && group.BlocksTaps },
                Clip { Enabled: true } =>
                    state with { Clip = state.Clip.Intersect(node.Rect().Local.Bounds(Canvas.Flatten(node, _worldToScreen))) },
                Canvas { CatchesTaps: false } when node == canvas.Node => state with { TakesTaps = false },
                _ => state,
            };
        }
        return state;
    }

    private readonly record struct Inherited(Area Clip, float Alpha, bool TakesTaps);
}
