/*
 * Supplies the names under which UserValueEventReporter finds its remote conditions and its stored
 * state. Each of the three collectors takes a record path and a conditions path, while the
 * impression counter stores only a record.
 */
using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.UserValue;

/// <summary>The remote keys and the files of the four revenue counters: ads, purchases, both together, and single impressions.</summary>
public sealed class UserValueEventSetting : ExtensionSetting
{
    public string RemoteConfigKey { get; set; } = "user_value_event_config";
    /// <summary>
    /// The record holds the sums reached so far, so a changed path makes counting start without
    /// them.
    /// </summary>
    public string UserValueRecordStoragePath { get; set; } = "UserValueRecord";
    public string UserValueConditionsStoragePath { get; set; } = "UserValueConditions";

    public string IAPRemoteConfigKey { get; set; } = "user_value_iap_config";
    public string IAPRecordStoragePath { get; set; } = "D_Storage_IAPRecord";
    public string IAPConditionsStoragePath { get; set; } = "D_Storage_IAPConditions";

    public string MixRemoteConfigKey { get; set; } = "user_value_iaap_config";
    public string MixRecordStoragePath { get; set; } = "D_Storage_MixRecord";
    public string MixConditionsStoragePath { get; set; } = "D_Storage_MixConditions";

    public string ECpmRemoteConfigKey { get; set; } = "ecpm_event_config";
    public string ECpmRecordStoragePath { get; set; } = "D_Storage_ECpmRecord";
}
