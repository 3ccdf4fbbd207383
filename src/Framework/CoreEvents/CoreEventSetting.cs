using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.CoreEvents;

/// <summary>Where the core events' conditions come from, and the files in which they and their counts are kept.</summary>
public sealed class CoreEventSetting : ExtensionSetting
{
    public string RemoteConfigKey { get; set; } = "core_event_config";
    public string CoreEventRecordStoragePath { get; set; } = "CoreEventRecord";
    public string CoreEventConditionsStoragePath { get; set; } = "CoreEventConditions";
}
