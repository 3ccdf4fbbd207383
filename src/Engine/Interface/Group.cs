namespace Vantrel.Engine.Interface;

/// <summary>Fades or locks a whole subtree. The three switches are independent of each other.</summary>
public sealed class Group : Component
{
    /// <summary>Multiplies down the tree.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>When off, no control below answers, though none looks any different.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>When off, taps fall through to whatever lies below.</summary>
    public bool BlocksTaps { get; set; } = true;

    internal static bool AllowsInput(Node? node)
    {
        for (; node is not null; node = node.Parent)
        {
            if (node.Get<Group>() is { Enabled: true, Interactable: false })
                return false;
        }
        return true;
    }
}
