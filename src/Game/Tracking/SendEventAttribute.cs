using Vantrel.Game.Core.Aspects;

namespace Vantrel.Game.Tracking;

/// <summary>
/// Sends an analytics event when the handler starts; the watch key "Level" adds the current level. The handler runs its body
/// through <see cref="Aspect"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SendEventAttribute(string eventName, string? watchKey = null) : Attribute, IMethodEnterAspect
{
    public string EventName { get; } = eventName;

    public string? WatchKey { get; } = watchKey;

    public void OnMethodEnter(MethodEnterArguments arguments) => Tracker.SendEvent(EventName, isSensitivity: false, WatchKey);
}
