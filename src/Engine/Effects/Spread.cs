namespace Vantrel.Engine.Effects;

/// <summary>A number that each particle draws evenly between two bounds; written as one number or as a pair.</summary>
public readonly record struct Spread(float Min, float Max)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float Min, float Max) bounds) => new(bounds.Min, bounds.Max);

    public float At(float share) => float.Lerp(Min, Max, share);
}
