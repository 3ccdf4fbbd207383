namespace Vantrel.Engine.SceneGraph;

/// <summary>A scene on its way in. The old scene keeps running until the new one is activated.</summary>
public sealed class SceneLoad
{
    private readonly CancellationToken _token;
    private readonly Completion<Scene> _built = new();
    private bool _isActivated;
    private bool _hasFailed;

    internal SceneLoad(string address, bool activate, CancellationToken token)
    {
        _token = token;
        Build(address).Detach();
        Loaded = activate ? Activate() : _built.Wait();
    }

    /// <summary>Completes when the scene is built, and also active if that was asked for. A failed load throws here.</summary>
    public Task Loaded { get; }

    internal bool IsOpen => !_isActivated && !_hasFailed && !_token.IsCancellationRequested;

    public System.Runtime.CompilerServices.TaskAwaiter GetAwaiter() => Loaded.GetAwaiter();

    public async Task Activate()
    {
        var scene = await _built.Wait();
        if (_isActivated)
            return;
        _token.ThrowIfCancellationRequested();
        _isActivated = true;
        Scenes.Activate(scene);
    }

    private async Task Build(string address)
    {
        try
        {
            await Wait.NextFrame(_token);
            await Scenes.Prepare(address);
            _token.ThrowIfCancellationRequested();
            _built.TrySet(Scenes.Build(address));
        }
        catch (Exception error)
        {
            _hasFailed = true;
            _built.TryFail(error);
        }
    }
}
