namespace Vantrel.Engine.SceneGraph;

/// <summary>A loaded scene, named by the last part of its address.</summary>
public sealed class Scene
{
    internal Scene(string address, bool held)
    {
        Address = address;
        Root = new Node(Name, parent: null, held);
    }

    public string Address { get; }

    public string Name => Assets.NameOf(Address);

    /// <summary>Holds the scene's top nodes. It is not their <see cref="Node.Parent"/> and has no part in paths.</summary>
    public Node Root { get; }

    public bool IsLoaded => Root.Alive();
}
