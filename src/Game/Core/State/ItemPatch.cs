namespace Vantrel.Game.Core.State;

/// <summary>
/// Rewards that the profile already holds, but that the player has not seen arrive. The home screen takes them off the shown
/// counts, so that their flights can add them again.
/// </summary>
public sealed class ItemPatch(ReactStore.Player player)
{
    private readonly List<ConsumePatch> _patchList = [];

    public void AddConsumePatch(string itemName, int count) => _patchList.Add(new ConsumePatch(MatchConsumable(itemName), count));

    private IConsumable MatchConsumable(string itemName) => itemName == "GoldCoins" ? player.Gold : player.MatchProps(itemName);

    public bool HasPatch() => _patchList.Count > 0;

    public void ApplyAll()
    {
        var patches = _patchList.ToArray();
        _patchList.Clear();
        foreach (var patch in patches)
            patch.Apply();
    }

    private sealed record ConsumePatch(IConsumable Consumable, int Count)
    {
        public void Apply() => Consumable.Consume(Count);
    }
}
