namespace Vantrel.Game.Core.Aspects;

/// <summary>Describes a call that is about to run. The parameter list is null for a method without parameters.</summary>
public sealed record MethodEnterArguments(string MethodName, Type ReturnType, IReadOnlyList<Parameter>? Parameters)
{
    public override string ToString() => $"{MethodName}({string.Join(", ", Parameters ?? [])})::{ReturnType.FullName}";
}
