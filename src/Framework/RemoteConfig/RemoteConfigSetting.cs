using System.Globalization;
using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>The defaults of remote configuration. Its debug switch turns on the source that serves only those.</summary>
public sealed class RemoteConfigSetting : ModuleSetting
{
    public FirebaseSetting? FirebaseSetting { get; set; } = new();
    public List<ConfigDefault> ConfigList { get; set; } = [new("config_test_string", ConfigValueType.String, "Hello RemoteConfig!")];

    /// <exception cref="ArgumentException">A key is listed twice.</exception>
    public Dictionary<string, string> DefaultTexts() =>
        ConfigList.ToDictionary(entry => entry.Key, entry => entry.Value.ToString(CultureInfo.InvariantCulture));
}
