namespace Vantrel.Framework.Experiments.Local;

/// <summary>Draws a local experiment's group by its weights, and tells whether the weights have changed.</summary>
public static class GroupWeights
{
    /// <summary>Draws a group, each with the chance of its share of the weights.</summary>
    public static ExperimentGroup Regroup(int[] weights)
    {
        if (weights.Length == 0)
            throw new ArgumentException("Weights array can't be null or empty.");
        var left = Rng.Index(weights.Sum());
        for (var index = 0; index < weights.Length; index++)
            if ((left -= weights[index]) < 0)
                return (ExperimentGroup)(index + 1);
        throw new IndexOutOfRangeException("At least one group needs a weight above 0.");
    }

    /// <summary>Whether the shares differ. Weights that were only multiplied by a whole number are no conflict.</summary>
    public static bool IsConflict(int[] stored, int[] configured)
    {
        if (stored.Length != configured.Length || stored.Length == 0)
            return stored.Length != configured.Length;
        var (small, big) = stored[0] < configured[0] ? (stored, configured) : (configured, stored);
        if (small[0] == 0 && big[0] != 0)
            return true;
        var factor = small[0] == 0 ? 1 : big[0] / small[0];
        return big.Zip(small).Skip(1).Any(pair => pair.First != factor * pair.Second);
    }
}
