namespace Vantrel.Game.Core.Aspects;

/// <summary>One argument of a call; an entry aspect may replace its value.</summary>
public sealed class Parameter(string name, object? value)
{
    public string Name { get; } = name;

    public object? Value { get; set; } = value;

    public override string ToString() => $"{Name}: {Value ?? "Null"}";
}
