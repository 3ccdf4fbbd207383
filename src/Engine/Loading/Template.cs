namespace Vantrel.Engine.Loading;

/// <summary>
/// A node tree that can be made any number of times. The builder fills a fresh root; nothing in the tree runs before it is done.
/// </summary>
public sealed class Template(string name, Action<Node> build, Func<Task>? prepare = null)
{
    /// <summary>Below the parent with the template's local values, or at the top of the active scene.</summary>
    public Node Instantiate(Node? parent = null, bool active = true)
    {
        var root = new Node(name, parent ?? Scenes.Home, held: true);
        try
        {
            build(root);
        }
        catch
        {
            root.Destroy();
            throw;
        }

        if (!active)
            root.SetActive(false);
        root.Release();
        return root;
    }

    /// <summary>Takes at least a frame. Cancelled, or with its parent gone meanwhile, it answers null and leaves nothing behind.</summary>
    public async Task<Node?> InstantiateAsync(Node? parent = null, bool active = true, CancellationToken token = default)
    {
        await MainThread.Switch();
        var prepared = Prepare();
        if (await Wait.Until(() => prepared.IsCompleted, token).Quiet())
            return null;
        await prepared;
        return parent is { IsDestroyed: true } ? null : Instantiate(parent, active);
    }

    /// <summary>Begins the work that other threads can do ahead, such as computing a mesh.</summary>
    public Task Prepare()
    {
        var prepared = prepare?.Invoke() ?? Task.CompletedTask;
        // A headless host waits right here, so that a play takes the same frames whether or not the work was done earlier.
        if (!prepared.IsCompleted && MainThread.IsStepped)
            Workers.Run(() => Task.WhenAny(prepared)).Wait();
        return prepared;
    }
}
