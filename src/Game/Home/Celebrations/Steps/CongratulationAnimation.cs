namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>A timeline of a celebration's template, which its view starts.</summary>
public class CongratulationAnimation : Component
{
    public required TimelinePlayer PlayableDirector { get; init; }

    protected override void OnCreate() => PlayableDirector.PlayOnActivation = false;

    public void Play() => PlayableDirector.Play();

    public void Stop() => PlayableDirector.Stop();

    /// <summary>Shows the last pose; the signals on the way are not raised.</summary>
    public void Skip() => PlayableDirector.Time = PlayableDirector.Duration;
}
