namespace Vantrel.Game.Model.Entities;

/// <summary>The limits within which items can be reached. One item beyond them would make a level unwinnable.</summary>
public readonly record struct PlayBox(float Left, float Right, float Bottom, float Top, float Floor)
{
    /// <summary>Brings back the collectable items that are outside the scene's box. Those in the slot bar belong outside.</summary>
    public static void CheckModelLimit(IEnumerable<Entity> entities)
    {
        if (BoundaryAdaption.Instance is not { } walls)
            return;

        var box = new PlayBox(walls.LeftBorder.X, walls.RightBorder.X, walls.BottomBorder.Z, walls.TopBorder.Z, walls.PlatformBorder.Y);
        box.Confine([.. entities]);
    }

    public void Confine(IReadOnlyCollection<Entity> entities)
    {
        var limited = entities.Where(entity => entity is ICollectable { IsCollectable: true }).Count(BringBack);
        Log.Info($"LimitedCount = {limited},TotalCount = {entities.Count}");
    }

    private bool BringBack(Entity entity)
    {
        if (!entity.TryGetComponent(out Collider? collider))
            return false;

        var bounds = collider.Bounds;
        var isBeside = bounds.Min.X < Left || bounds.Max.X > Right;
        var isBeyond = bounds.Min.Z < Bottom || bounds.Max.Z > Top;
        var isBelow = bounds.Min.Y < Floor;
        if (!isBeside && !isBeyond && !isBelow)
            return false;

        var place = new Vector3(
            isBeside ? Rng.Float(Left, Right) : bounds.Center.X,
            isBelow ? 0 : bounds.Center.Y,
            isBeyond ? Rng.Float(Bottom, Top) : bounds.Center.Z);
        if (entity.TryGetComponent(out Body? body))
        {
            entity.Node.Position = place;
            body.Velocity = Vector3.Zero;
        }
        return true;
    }
}
