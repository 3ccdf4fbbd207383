using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.UserValue;

/// <summary>The remote keys and the files of the four revenue counters.</summary>
public sealed class UserValueEventSetting : ExtensionSetting
{
    public CollectorSetting Ads { get; set; } = new("user_value_event_config", "UserValueRecord", "UserValueConditions");
    public CollectorSetting Purchases { get; set; } = new("user_value_iap_config", "D_Storage_IAPRecord", "D_Storage_IAPConditions");
    public CollectorSetting Mix { get; set; } = new("user_value_iaap_config", "D_Storage_MixRecord", "D_Storage_MixConditions");
    public string ECpmRemoteConfigKey { get; set; } = "ecpm_event_config";
    public string ECpmRecordStoragePath { get; set; } = "D_Storage_ECpmRecord";
}

public sealed record CollectorSetting(string RemoteConfigKey, string RecordStoragePath, string ConditionsStoragePath);
