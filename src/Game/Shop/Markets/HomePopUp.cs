/*
 * Each start makes one attempt through TryPop, which picks candidates by experiment group, level
 * and what PopBundlePreference remembers. Candidates run from left to right, and the first that is
 * unlocked opens its dialog and ends the search. Only an opened dialog updates the memory, so a
 * failed attempt leaves the turn as it was.
 */
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Markets;

/// <summary>
/// Chooses the offer that greets the player at the start of the game: a comeback pack, or the gold and the pink pack in turn.
/// </summary>
internal sealed class HomePopUp(Func<int, Bundle[]> loadSlot)
{
    private const int GoldSlot = 1;
    private const int PinkSlot = 2;
    private const int LastLevelWithoutPacks = 10;

    private static BundleManager Catalogue => BundleManager.Default;

    public bool TryPop(int level)
    {
        if (LocalGroupUtils.IsExp10GroupBC())
            return TryPopBeginner(level);
        if (level <= LastLevelWithoutPacks)
            return TryPopComeback();
        // The daily limit on comebacks is not checked here. For example, a comeback makes gold
        // next; once gold has shown, a comeback may open again on the same day.
        if (PopBundlePreference.LastPopGold)
            return TryPopComeback() || TryPop(ComposeBundleView.Path, PackOf(PinkSlot), PopBundlePreference.OnPinkPackShown);
        return !PopBundlePreference.IsTodayPoppedComeback && TryPopComeback()
            || TryPop(ComposeBundleView.RecallPath, PackOf(GoldSlot), PopBundlePreference.OnGoldPackShown);
    }

    private static bool TryPopBeginner(int level) =>
        !PopBundlePreference.IsTodayPoppedBeginner && level >= Exp10BundleDataTool.BeginnerPackLevelLimit
        && Catalogue.GetBundlesOfBeginnerPackForExp10GroupBC() is { } pack && pack.IsMatched()
        && TryPop(ComposeBundleView.Path, pack, PopBundlePreference.OnBeginnerShowForExp10GroupBC);

    private static bool TryPopComeback() => TryPop(ComposeBundleView.Path, Catalogue.FindMatchedComeback(), () =>
    {
        // A comeback counts as the pink turn, so the gold pack follows it.
        PopBundlePreference.OnPinkPackShown();
        PopBundlePreference.OnRecallShown();
    });

    /// <summary>The slot's running offer, or else its next one.</summary>
    private Bundle? PackOf(int slot)
    {
        var pack = Catalogue.GetBundle(BundleStorage.GetShopBundleId(slot));
        if (pack is null || pack.IsTimeout())
            pack = loadSlot(slot).FirstOrDefault();
        // This runs only when no comeback opened, since the callers' || stops before PackOf.
        pack?.StartBundleTimeNeeded();
        return pack;
    }

    private static bool TryPop(string path, Bundle? bundle, Action remember)
    {
        if (bundle is not { IsUnlocked: true })
            return false;
        BundleResult.Show(path, bundle, PopBundlePreference.PopEnd);
        remember();
        return true;
    }
}
