using System.Collections;

namespace Vantrel.Game.Home.Celebrations.Filling;

/// <summary>Two routines that pulse a chest's ring, one for the first chest and one for all others.</summary>
public sealed class NewChestAnimation : Component
{
    public required TimelinePlayer NewProgressDirector { get; init; }

    public required Timeline FirstChestTimeline { get; init; }

    public required Timeline NormalChestTimeline { get; init; }

    public IEnumerator Normal() => Play(NormalChestTimeline);

    public IEnumerator First() => Play(FirstChestTimeline);

    private IEnumerator Play(Timeline timeline)
    {
        NewProgressDirector.Play(timeline);
        yield return WaitForNewProgress();
    }

    public Task WaitForNewProgress() => Wait.Seconds(NewProgressDirector.Duration, Token);
}
