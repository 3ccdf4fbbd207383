/*
 * Shows a chest's one to three rewards and keeps their totals in step with the labels. InitData
 * comes first: it records each total and ties each item name to a slot of the row that fits the
 * item count. Debut then brings the same list out, slot by slot. Add later raises the total of a
 * known name, or moves the row apart for a new one. Both paths write the totals at once and leave
 * the animation to catch up, so Totals can be read while tweens still run.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations.Rewards;

/// <summary>The one to three items above an opened chest: which slot shows each, and how much of it the player gets.</summary>
public sealed class ChestRewardSlots : Component
{
    private const float HiddenScale = 0.1f;
    private const float DebutStagger = 0.08f;

    /// <summary>
    /// Iterates in insertion order, which gives Totals its order and ShowCoinUp its first item;
    /// raising a total keeps the item's place.
    /// </summary>
    private readonly OrderedDictionary<string, int> _finalRewardDict = [];
    /// <summary>
    /// Must hold a slot for each name in the totals, because Totals and DoChestValueChange look it
    /// up without a check.
    /// </summary>
    private readonly Dictionary<string, ChestItemView> _rewardItemDict = [];
    /// <summary>
    /// Icons by item name, so an item that was loaded once needs no second load.
    /// </summary>
    private readonly Dictionary<string, Sprite> _spritesDict = [];

    /// <summary>
    /// Indexed by item position, so this row needs one slot, the next one two and the last one
    /// three.
    /// </summary>
    public required ChestItemView[] RewardItems1 { get; init; }

    public required ChestItemView[] RewardItems2 { get; init; }

    public required ChestItemView[] RewardItems3 { get; init; }

    /// <summary>The slot of a third item that joins two others.</summary>
    public required ChestItemView NewReward { get; init; }

    /// <summary>Each item with its total, bonus included, in the order in which the items were added.</summary>
    public IEnumerable<(string Name, int Total, ChestItemView Slot)> Totals =>
        _finalRewardDict.Select(item => (item.Key, item.Value, _rewardItemDict[item.Key]));

    public void InitData(IReadOnlyList<ChestItem> items)
    {
        foreach (var (index, (name, count)) in items.Index())
        {
            // A name listed twice sums up, 2 and 3 giving 5, and a negative count adds 0.
            _finalRewardDict[name] = _finalRewardDict.GetValueOrDefault(name) + Math.Max(0, count);
            SetRewardItem(GetRewardItem(index, items.Count), name, count).Detach();
        }
    }

    /// <summary>
    /// The list's length picks the row and the index the place in it, so InitData and Debut must
    /// get lists of equal length and order to reach the same slots.
    /// </summary>
    private ChestItemView GetRewardItem(int index, int count) => count switch
    {
        1 => RewardItems1[index],
        2 => RewardItems2[index],
        3 => RewardItems3[index],
        _ => throw new ArgumentException("A chest holds one to three items.", nameof(count)),
    };

    private async Task SetRewardItem(ChestItemView slot, string name, int count)
    {
        // The lines before the await run before the caller goes on, so the slot is registered and
        // shrunk by then, while icon and label wait for the sprite.
        _rewardItemDict[name] = slot;
        slot.Root.LocalScale = new Vector3(HiddenScale);
        slot.SetSprite(await LoadRewardSprite(name), name);
        slot.SetValue(count);
    }

    /// <summary>
    /// A cached sprite is returned without loading. A missing icon throws before the assignment, so
    /// nothing is cached for that name.
    /// </summary>
    public async Task<Sprite> LoadRewardSprite(string name) => _spritesDict[name] = _spritesDict.GetValueOrDefault(name)
        ?? await Assets.LoadAsync<Sprite>(ItemNames.IconOf(name), Token)
        ?? throw new InvalidOperationException($"The reward \"{name}\" has no icon: register one as \"{ItemNames.IconOf(name)}\".");

    /// <summary>The items come out of the chest, one just after the other.</summary>
    public Sequence Debut(IReadOnlyList<ChestItem> items)
    {
        var debut = Tweens.Sequence().Link(Node);
        // Starts lie 0.08 seconds apart: three items begin at 0, 0.08 and 0.16.
        foreach (var (index, item) in items.Index())
            debut.Insert(index * DebutStagger, GetRewardItem(index, items.Count).Debut(item.ItemName));
        return debut;
    }

    /// <summary>An item that is shown counts up; another one joins the row.</summary>
    public void Add(string name, int count)
    {
        if (_finalRewardDict.ContainsKey(name))
            DoChestValueChange(name, count);
        else
            DoChestCountChange(name, count);
    }

    private void DoChestValueChange(string name, int count)
    {
        // With a total of 5 and a count of 3, the label runs from 5 to 8. The total is stored
        // first, so another Add during the animation starts from 8.
        var before = _finalRewardDict[name];
        _finalRewardDict[name] = before + count;
        _rewardItemDict[name].DoValueChange(before, before + count);
    }

    private void DoChestCountChange(string name, int count)
    {
        // The number of distinct names so far picks the change: one becomes two, two become three.
        // With any other number the new name is not recorded.
        if (_finalRewardDict.Count == 1)
            DoChange2Anim(name, count);
        else if (_finalRewardDict.Count == 2)
            DoChange3Anim(name, count);
    }

    private void DoChange2Anim(string name, int count)
    {
        const float Seconds = 0.5f;
        var joining = RewardItems2[1];
        joining.Root.LocalPosition = NewReward.Root.LocalPosition;
        // Both slides start at 0, together with the newcomer's appearance.
        Join(joining, name, count, Seconds).Insert(0, Slide(RewardItems1[0], RewardItems2[0])).Insert(0, Slide(joining, joining));

        // The two points differ in X alone, so the item keeps the height of its place in the row
        // of two.
        static Sequence Slide(ChestItemView slot, ChestItemView place) =>
            slot.DoMove(place.TargetPosition with { X = place.MiddlePosition.X }, place.TargetPosition, Seconds);
    }

    private void DoChange3Anim(string name, int count)
    {
        const float Seconds = 0.4f;
        // The two shown items head for the outer places 0 and 2 of the row of three, and NewReward
        // takes the gap between them.
        Join(NewReward, name, count, Seconds)
            .Insert(0, Slide(RewardItems2[0], RewardItems3[0]))
            .Insert(0, Slide(RewardItems2[1], RewardItems3[2]));

        static Sequence Slide(ChestItemView slot, ChestItemView place) => slot.DoMoveX(place.MiddlePosition, place.TargetPosition, Seconds);
    }

    private Sequence Join(ChestItemView slot, string name, int count, float burstTime)
    {
        // Registers and shrinks the slot before DoAppear is called on it.
        SetRewardItem(slot, name, count).Detach();
        // Sets the total instead of adding to it, as Add sends only names without one here.
        _finalRewardDict[name] = count;
        slot.SetComponentState(name);
        // The callers pass their slide time as burstTime, so the particles come as the row
        // settles.
        return slot.DoAppear().InsertCallback(burstTime, () => slot.ShowParticle(isNewProp: true)).Link(Node);
    }

    /// <summary>Previews the count-up by adding 20 to the first item's label. Nothing is granted.</summary>
    public void ShowCoinUp()
    {
        // Needs at least one item, as First throws on an empty row. The stored total stays, so
        // each call counts up from the same number.
        var (_, total, slot) = Totals.First();
        slot.DoValueChange(total, total + 20);
    }

    /// <summary>Shows how a second item joins a chest of gold.</summary>
    public void TestReward1()
    {
        // Throws unless gold is among the items.
        _rewardItemDict[ItemNames.GoldCoins].Root.LocalPosition = new Vector3(0, 220, 0);
        if (_rewardItemDict.Remove(ItemNames.BoxAdder, out var earlier))
            earlier.SetActive(false);
        // Goes past the check in Add, so a repeated call plays the joining again instead of a
        // count-up.
        DoChange2Anim(ItemNames.BoxAdder, 1);
    }
}
