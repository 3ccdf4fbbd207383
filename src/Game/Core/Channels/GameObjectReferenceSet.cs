namespace Vantrel.Game.Core.Channels;

/// <summary>A shared set of template addresses, in order of adding. Nothing in the game uses it.</summary>
public sealed class GameObjectReferenceSet : SettingsAsset
{
    private readonly List<string> _addresses = [];

    public IReadOnlyCollection<string> Set => _addresses;

    public void Add(string address)
    {
        if (!_addresses.Contains(address))
            _addresses.Add(address);
    }

    public void Remove(string address) => _addresses.Remove(address);
}
