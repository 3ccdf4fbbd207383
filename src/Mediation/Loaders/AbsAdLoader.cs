using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Loaders;

/// <summary>What the loaders of all formats share.</summary>
public abstract class AbsAdLoader(string placementId)
{
    /// <summary>Attached to each ad right before it is shown.</summary>
    public ExtraLocalParams? ExtraLocalParams { get; init; }

    protected string PlacementId => placementId;

    /// <summary>The pauses between loads, in seconds: 2, 4, 8 and so on, and then the longest for ever.</summary>
    protected static IEnumerable<int> RetryPauses(int longest)
    {
        for (var pause = 2; ; pause = Math.Min(2 * pause, longest))
            yield return pause;
    }
}
