using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Jolts a camera.</summary>
public sealed class CameraShakeEffect : ScriptableEffect
{
    private Tween? _tween;

    public required CameraAnchor CameraAnchor { get; set; }
    public float Duration { get; set; } = 1;
    public float Strength { get; set; } = 3;
    public int Vibrato { get; set; } = 10;
    public float Randomness { get; set; } = 90;
    public bool FadeOut { get; set; } = true;
    public bool Loop { get; set; }

    public bool IsDisplaying => _tween is { IsActive: true };

    /// <summary>Does nothing while a shake is running.</summary>
    public void Display()
    {
        if (!IsDisplaying)
            Display(CancellationToken.None).Detach();
    }

    /// <summary>Replaces a running shake. A cancelled shake jumps to its end, so that the camera is not left displaced.</summary>
    public async Task Display(CancellationToken cancellationToken)
    {
        if (CameraAnchor.Value is not { } camera)
            return;
        Stop();
        var shake = _tween = camera.Node.ShakePosition(Duration, Strength, Vibrato, Randomness, FadeOut).Link(camera.Node);
        shake.RestartAtEnd = Loop;
        if (await shake.End(cancellationToken) == TweenEnd.Cancelled)
            shake.Kill(complete: true);
    }

    /// <summary>Puts the camera back in its place at once.</summary>
    public void Stop() => _tween?.Kill(complete: true);

    /// <summary>Lets the current run of a looping shake be its last.</summary>
    public void SmoothStop() => _tween?.RestartAtEnd = false;
}
