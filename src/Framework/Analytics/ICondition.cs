using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics;

/// <summary>Sends events and user properties. Calls made before analytics has started go out afterwards, in order.</summary>
public interface ICondition
{
    void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters);

    /// <summary>Sends an event that is not sensitive.</summary>
    void SendEvent(string eventName, params EventParameter[] parameters) => SendEvent(eventName, false, parameters);

    void SetUserProperty(string key, string value);
}
