namespace Vantrel.Engine.Storage;

/// <summary>For values that a file can hold but the game cannot work with.</summary>
public static class StoredValue
{
    /// <summary>The value itself, or else the nearest valid one, with a line in the log.</summary>
    public static T Within<T>(T value, T lowest, T highest, string name) where T : IComparable<T>
    {
        var nearest = value.CompareTo(lowest) < 0 ? lowest : value.CompareTo(highest) > 0 ? highest : value;
        if (nearest.CompareTo(value) != 0)
            Log.Warning($"The stored \"{name}\" cannot be {value}, and is taken as {nearest}.");
        return nearest;
    }
}
