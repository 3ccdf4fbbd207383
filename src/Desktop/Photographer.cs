using Vantrel.Desktop.Rendering;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Windowing;

namespace Vantrel.Desktop;

/// <summary>Draws what the current host shows into pictures of any size, with the real renderer and a window that is never seen.</summary>
public sealed class Photographer(bool mayHurry = false) : IDisposable
{
    private readonly GameWindow _window = GameWindow.Hidden();
    private readonly Renderer _renderer = new(mayHurry);
    private RenderTarget? _target;

    public Texture Take()
    {
        RenderTarget.Fit(ref _target, Screen.Size);
        _renderer.Draw(Scenery.Current.Compose(), _target.AsOutput);
        return _target.Read();
    }

    public void Dispose()
    {
        _target?.Dispose();
        _renderer.Dispose();
        _window.Dispose();
    }
}
