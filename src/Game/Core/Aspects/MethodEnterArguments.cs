namespace Vantrel.Game.Core.Aspects;

/// <summary>An aspect that sees a call before the method's body runs.</summary>
public interface IMethodEnterAspect
{
    void OnMethodEnter(MethodEnterArguments arguments);
}

/// <summary>Describes a call that is about to run. A method without parameters has no list.</summary>
public sealed record MethodEnterArguments(string MethodName, Type ReturnType, IReadOnlyList<Parameter>? Parameters)
{
    public override string ToString() => $"{MethodName}({string.Join(", ", Parameters ?? [])})::{ReturnType.FullName}";
}

/// <summary>One argument of a call; an entry aspect may replace its value.</summary>
public sealed class Parameter(string name, object? value)
{
    public string Name { get; } = name;

    public object? Value { get; set; } = value;

    public override string ToString() => $"{Name}: {Value ?? "Null"}";
}
