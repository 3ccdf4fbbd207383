/*
 * Passes bindings set up in the scene to a timeline's player. Provide first binds the tracks, then
 * fills in the references that clips look up by id, so it belongs before the timeline is played.
 */
namespace Vantrel.Game.Home.Flows;

/// <summary>Tells a timeline's player which nodes of the scene its tracks drive.</summary>
public abstract class PlayableDirectorBindingProvider : Component
{
    public abstract void Provide(TimelinePlayer director);
}

public readonly record struct TrackBinding(string Track, Node? Binding);

public readonly record struct ClipReference(string Id, object? Value);

public sealed class TimelineBindingProvider : PlayableDirectorBindingProvider
{
    public List<TrackBinding> TrackBindings { get; set; } = [];

    public List<ClipReference> References { get; set; } = [];

    public override void Provide(TimelinePlayer director)
    {
        // A null binding is passed on to the player too, not skipped.
        foreach (var (track, binding) in TrackBindings)
            director.Bind(track, binding);
        // Assigned by id, so the later of two entries with the same id wins.
        foreach (var (id, value) in References)
            director.References[id] = value;
    }
}
