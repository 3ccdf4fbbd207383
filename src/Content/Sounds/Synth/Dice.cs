namespace Vantrel.Content.Sounds.Synth;

/// <summary>Random numbers that are the same at every run, on every machine.</summary>
public sealed class Dice(uint seed = 1)
{
    private uint _state = seed * 2654435769 + 1;

    /// <summary>A number between -1 and 1.</summary>
    public double Roll()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return _state / 2147483648.0 - 1;
    }

    public double Between(double low, double high) => low + (high - low) * (Roll() + 1) / 2;

    public T Pick<T>(IReadOnlyList<T> choices) => choices[(int)Between(0, choices.Count)];
}
