namespace Vantrel.Game.Debugging.Viewers;

/// <summary>What both debug scenes do to show an item outside a level.</summary>
internal static class Exhibit
{
    public static void RemoveModelRigidbody(Node model) => model.Get<Body>()?.Remove();

    /// <summary>Shifts a model so that the middle of its mesh lies on its parent.</summary>
    public static void ApplyTransformOffset(Node model)
    {
        if (model.GetBelow<MeshRenderer>() is { Mesh: not null } renderer)
            model.Position += model.Parent!.Position - renderer.Bounds.Center;
    }

    /// <summary>Turns a holder about its own up axis for as long as the model is there.</summary>
    public static void SetAutoRotate(Node holder, Node model, float secondsPerTurn, LoopKind loop) =>
        holder.RotateBy(new(0, 360, 0), secondsPerTurn).Ease(Ease.Linear).LoopForever(loop).Link(model);
}
