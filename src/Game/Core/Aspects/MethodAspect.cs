namespace Vantrel.Game.Core.Aspects;

/// <summary>An aspect that sees a call before the method's body runs.</summary>
public interface IMethodEnterAspect
{
    void OnMethodEnter(MethodEnterArguments arguments);
}

/// <summary>An aspect that sees a call after the method's body has run.</summary>
public interface IMethodExitAspect
{
    void OnMethodExit(MethodExitArguments arguments);
}

/// <summary>Describes a call that is about to run. The parameter list is null for a method without parameters.</summary>
public sealed record MethodEnterArguments(string MethodName, Type ReturnType, IReadOnlyList<Parameter>? Parameters)
{
    public override string ToString() => $"{MethodName}({string.Join(", ", Parameters ?? [])})::{ReturnType.FullName}";
}

/// <summary>Describes a call that has returned.</summary>
public sealed class MethodExitArguments(string methodName, Type returnType, object? returnValue)
{
    public string MethodName { get; } = methodName;

    public Type ReturnType { get; } = returnType;

    public object? ReturnValue { get; set; } = returnValue;

    public override string ToString() =>
        ReturnType == typeof(void) ? $"{MethodName}::{ReturnType}" : $"{MethodName}::{ReturnType} => {ReturnValue ?? "Null"}";
}

/// <summary>One argument of a call; an entry aspect may replace its value.</summary>
public sealed class Parameter(string name, object? value)
{
    public string Name { get; } = name;

    public object? Value { get; set; } = value;

    public override string ToString() => $"{Name}: {Value ?? "Null"}";
}

/// <summary>Writes a log line before and after the method.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LogAttribute : Attribute, IMethodEnterAspect, IMethodExitAspect
{
    private const string Tint = "#B0E2FF";

    public void OnMethodEnter(MethodEnterArguments arguments) => Log.Info($"<color={Tint}>OnMethodEnter</color>: {arguments}");

    public void OnMethodExit(MethodExitArguments arguments) => Log.Info($"<color={Tint}>OnMethodExit</color>: {arguments}");
}
