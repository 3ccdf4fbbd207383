namespace Vantrel.Game.LevelScene.Slots;

/// <summary>The invisible holders on which collected items hang.</summary>
public sealed class TransformObjectPool(Node hierarchyParent) : IDisposable
{
    private readonly Pool _holders = new(new Template("Parent", static _ => { }), hierarchyParent);

    public Node HierarchyParent => hierarchyParent;

    public Node Rent()
    {
        var holder = _holders.Rent();
        OnBeforeRent(holder);
        return holder;
    }

    private static void OnBeforeRent(Node holder)
    {
        holder.SetPose(Vector3.Zero, Quaternion.Identity);
        holder.LocalScale = Vector3.One;
        Tweens.Kill(holder);
    }

    public void Return(Node holder)
    {
        // The holder's spin loops for ever, so it has to be stopped here.
        Tweens.Kill(holder);
        _holders.Return(holder);
    }

    public void ReturnAll()
    {
        foreach (var holder in hierarchyParent.Children.Where(child => child.ActiveSelf))
            Return(holder);
    }

    public void Dispose() => _holders.Dispose();
}
