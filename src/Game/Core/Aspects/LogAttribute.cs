/*
 * Logs a handler's call and its exit when the handler runs through Aspect.Run; if the body throws,
 * the exit line is not written.
 */
namespace Vantrel.Game.Core.Aspects;

/// <summary>Writes a log line before and after the method.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LogAttribute : Attribute, IMethodEnterAspect, IMethodExitAspect
{
    private const string Tint = "#B0E2FF";

    public void OnMethodEnter(MethodEnterArguments arguments) => Log.Info($"<color={Tint}>OnMethodEnter</color>: {arguments}");

    public void OnMethodExit(MethodExitArguments arguments) => Log.Info($"<color={Tint}>OnMethodExit</color>: {arguments}");
}
