/*
 * Carries a finished call's name, return type and result to the exit aspects.
 */
namespace Vantrel.Game.Core.Aspects;

/// <summary>Describes a call that has returned.</summary>
public sealed class MethodExitArguments(string methodName, Type returnType, object? returnValue)
{
    public string MethodName { get; } = methodName;

    public Type ReturnType { get; } = returnType;

    public object? ReturnValue { get; set; } = returnValue;

    /// <summary>
    /// A void call leaves out the result, as in "OnCloseClick::System.Void"; otherwise a null
    /// result prints as "Null".
    /// </summary>
    public override string ToString() =>
        ReturnType == typeof(void) ? $"{MethodName}::{ReturnType}" : $"{MethodName}::{ReturnType} => {ReturnValue ?? "Null"}";
}
