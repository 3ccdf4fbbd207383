using System.Globalization;

namespace Vantrel.Framework.Sdks;

/// <summary>One parameter of an analytics event. Any (key, value) pair converts to it.</summary>
public readonly record struct EventParameter
{
    /// <summary>Whole numbers and reals are widened to 64 bits, null becomes the text "null", and anything else its own text.</summary>
    public EventParameter(string key, object? value)
    {
        Key = key;
        Value = value switch
        {
            null => "null",
            int whole => (long)whole,
            float real => (double)real,
            long or double => value,
            _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "null",
        };
    }

    public string Key { get; }

    /// <summary>A <see cref="long"/>, a <see cref="double"/> or a <see cref="string"/>.</summary>
    public object Value { get; }

    public static implicit operator EventParameter((string Key, object? Value) pair) => new(pair.Key, pair.Value);

    public override string ToString() => $"{Key}:{Value}";
}
