using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;
using Vantrel.Game.Core.State;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Events.PiggyBank;

/// <summary>The rules of the piggy bank, which gains a coin for every match of a won level. Every change is saved at once.</summary>
public sealed class PigBankManager
{
    public const string BundleId = "58";
    public const int FullAmount = 400;
    public const int BreakableAmount = 200;

    private const int FirstFeedingLevel = 3;

    /// <summary>
    /// Once the player has opened the full jar this often, no win feeds it until it is broken. Being full, it would take nothing anyway.
    /// </summary>
    private const int ClicksUntilQuiet = 3;

    private static readonly HostLocal<PigBankManager> _default = new(() => new PigBankManager());

    public static PigBankManager Default => _default.Value;

    public IJsonArchive<PiggyBankInfo> Storage { get; } = Archives.GetArchive<IJsonArchive<PiggyBankInfo>>("KeyPigBankUnlock");

    /// <summary>What the last won level really added. It is not saved.</summary>
    public int IncrementAmount { get; set; }

    /// <summary>Setting 0 or less locks the jar.</summary>
    public int Progress
    {
        get => Info?.Progress ?? 0;
        set => Change(Info ?? new(), info =>
        {
            info.Progress = Math.Clamp(value, 0, FullAmount);
            info.Unlocked = value > 0;
        });
    }

    public bool Breakable => Progress >= BreakableAmount;

    public bool IsFull => Progress >= FullAmount;

    public bool IsUnlocked => Info is { Unlocked: true };

    public bool IsFirstSettle => Info is null or { IsFirstSettlement: true };

    public bool IsFirstOverHalf => Breakable && Info!.IsFirstOverHalf;

    public bool IsFirstFull => IsFull && Info!.IsFirstFull;

    private PiggyBankInfo? Info => Storage.MemoryValue;

    private static int MainLevel => ReactStore.Store.Instance.Player.MainLevel.Value;

    /// <summary>Whether a won level may feed the jar.</summary>
    public bool ShouldPlayPigBankAnimation() =>
        MainLevel >= FirstFeedingLevel && Info is null or { Unlocked: true, ClickCountAfterFull: < ClicksUntilQuiet };

    /// <summary>Adds the matches of a won level, and notes in <see cref="IncrementAmount"/> how many of them the jar took.</summary>
    public void Feed(int matches)
    {
        var before = Progress;
        if (ShouldPlayPigBankAnimation())
            Progress += matches;
        IncrementAmount = Progress - before;
    }

    public void MarkSettlement() => Change(Info ?? new() { Unlocked = true }, info => info.IsFirstSettlement = false);

    public void MarkFirstOverHalf() => Change(Info, info => info.IsFirstOverHalf = false);

    public void MarkFirstFull() => Change(Info, info => info.IsFirstFull = false);

    /// <summary>Counts a showing of the dialog, and reports it.</summary>
    public void OnPigBankShow()
    {
        if (Info is not { } info)
            return;

        if (IsFull)
            info.FullShow++;
        else if (Breakable)
            info.HalfFullShow++;
        Save(info);
        Tracker.SendEvent(
            "piggy_bank_pv", ("level_id", MainLevel), ("purchasable_half", info.HalfFullShow), ("purchasable_full", info.FullShow));
    }

    public void IncrementManuallyClickCount()
    {
        if (Info is { ClickCountAfterFull: <= ClicksUntilQuiet })
            Change(Info, info => info.ClickCountAfterFull++);
    }

    /// <summary>Empties the jar after a break, and remembers what it held.</summary>
    public void Broken() => Save(new PiggyBankInfo { Unlocked = true, IsFirstSettlement = false, LastPayout = Progress });

    /// <summary>
    /// Finishes a break that was paid for just before the game ended, so that it pays what the jar holds and empties it.
    /// If the jar is already empty, the break was saved but its gold was not, and the remembered payout is paid.
    /// </summary>
    public void OnPurchaseRestoring(Bundle bundle)
    {
        if (bundle.ProductId != BundleId)
            return;
        if (Breakable)
            Broken();
        var payout = Math.Clamp(Info?.LastPayout ?? 0, BreakableAmount, FullAmount);
        bundle.Products.FirstOrDefault(goods => goods.Things == Things.Gold)?.UpdateAmount(payout);
        PigBankUpdateMessage.CreateInstance().Publish();
    }

    private void Change(PiggyBankInfo? info, Action<PiggyBankInfo> change)
    {
        if (info is null)
            return;
        change(info);
        Save(info);
    }

    private void Save(PiggyBankInfo info)
    {
        Storage.Value = info;
        Storage.Save().Detach();
    }
}
