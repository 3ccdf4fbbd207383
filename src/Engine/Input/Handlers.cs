namespace Vantrel.Engine.Input;

/// <summary>Finds the component that takes an event.</summary>
internal static class Handlers
{
    /// <summary>The nearest enabled handler on the node or one of its ancestors.</summary>
    public static T? Above<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
        {
            for (var i = 0; i < node.Components.Length; i++)
            {
                if (node.Components[i] is T handler && node.Components[i].Enabled)
                    return handler;
            }
        }
        return null;
    }

    /// <summary>The handler, unless it was switched off or destroyed since it was found.</summary>
    public static T? IfOn<T>(T? handler) where T : class =>
        handler is Component { IsActiveAndEnabled: true } ? handler : null;
}
