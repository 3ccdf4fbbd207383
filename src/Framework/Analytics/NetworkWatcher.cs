using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Analytics;

/// <summary>Knows the kind of network that the machine is on, once the system has reported it.</summary>
internal sealed class NetworkWatcher
{
    private volatile string? _currentNetworkType;

    public void StartWatch() => FirebaseUtil.Sdk.WatchNetwork(OnNetworkChanged);

    private void OnNetworkChanged(string networkDescription) => _currentNetworkType = networkDescription;

    public string? GetNetwork() => _currentNetworkType;
}
