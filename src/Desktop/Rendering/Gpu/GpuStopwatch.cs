using Silk.NET.OpenGL;

namespace Vantrel.Desktop.Rendering.Gpu;

/// <summary>Measures how long the graphics card takes for a part of a frame. The card tells it only once it is done with that frame.</summary>
internal sealed class GpuStopwatch : IDisposable
{
    private readonly uint _query = Gl.Api.GenQuery();
    private bool _isAsked;
    private bool _isRunning;

    /// <summary>Measures nothing while the last time has not been read.</summary>
    public void Start()
    {
        if (_isAsked)
            return;
        Gl.Api.BeginQuery(QueryTarget.TimeElapsed, _query);
        _isAsked = _isRunning = true;
    }

    public void Stop()
    {
        if (_isRunning)
            Gl.Api.EndQuery(QueryTarget.TimeElapsed);
        _isRunning = false;
    }

    public bool TryRead(out TimeSpan time)
    {
        time = default;
        if (!_isAsked)
            return false;
        Gl.Api.GetQueryObject(_query, QueryObjectParameterName.ResultAvailable, out int isDone);
        if (isDone == 0)
            return false;
        Gl.Api.GetQueryObject(_query, QueryObjectParameterName.Result, out ulong nanoseconds);
        time = TimeSpan.FromMicroseconds(nanoseconds / 1000.0);
        _isAsked = false;
        return true;
    }

    public void Dispose() => Gl.Api.DeleteQuery(_query);
}
