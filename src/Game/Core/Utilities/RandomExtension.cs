namespace Vantrel.Game.Core.Utilities;

/// <summary>Random picks and shuffles from the game's seeded source.</summary>
public static class RandomExtension
{
    /// <summary>Any element with equal chance; the default value for an empty list.</summary>
    public static T? Random<T>(this IReadOnlyList<T> list) => list.Count == 0 ? default : Rng.Choice(list);

    /// <summary>The elements in random order. Each enumeration shuffles anew, so copy the result to keep one order.</summary>
    public static IEnumerable<T> RandomSequence<T>(this IEnumerable<T> sequence)
    {
        foreach (var element in sequence.Shuffled())
            yield return element;
    }
}
