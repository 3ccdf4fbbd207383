namespace Vantrel.Game.Core.Controllers;

/// <summary>Releases its node after a delay of scaled time.</summary>
public sealed class AutoRelease : Component
{
    public float ReleaseDelay { get; set; }

    public void StartAutoRelease() => this.After(ReleaseDelay, Release);

    public void Release() => Assets.Release(Node);
}
