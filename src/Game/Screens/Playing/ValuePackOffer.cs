using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.State;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Playing;

/// <summary>Finds the value pack that a level offers at its start, once a day for each prop that has run out.</summary>
internal sealed class ValuePackOffer(BundleMapList? bundleValueAddedList)
{
    private const int AttemptsWithoutOffer = 3;

    public Bundle? GetRecommendBundle()
    {
        var wasOffered = PopBundlePreference.IsPopInBooster;
        PopBundlePreference.IsPopInBooster = false;
        if (wasOffered || !PurchaseClient.FetchedSuccess)
            return null;

        var player = ReactStore.Store.Instance.Player;
        Bundle? IfNone(ReactStore.Props props, int type) => props.Count.Value <= 0 ? GetEntry(type) : null;
        var bundle = IfNone(player.BoxAdder, BundleMap.TypeSlotSpace)
            ?? IfNone(player.Magnifier, BundleMap.TypeMagnifier)
            ?? IfNone(player.Agitator, BundleMap.TypeMixer);
        if (bundle is null && player.CurrentMainLevelAttempts <= 0)
            player.CurrentMainLevelAttempts = AttemptsWithoutOffer;
        return bundle;
    }

    /// <summary>The pack of that type that was unlocked last; among equals, the later in the list.</summary>
    private Bundle? GetEntry(int type)
    {
        if (LocalGroupUtils.IsExp10GroupBC() || PopBundlePreference.IsValuePackedShownToday(type) || bundleValueAddedList is null)
            return null;

        var bundle = bundleValueAddedList.GetBundleMapsWithType(type)
            .Select(entry => BundleManager.Default.GetBundle(entry.BundleId)).OfType<Bundle>()
            .Where(pack => pack.IsUnlocked).OrderBy(pack => pack.UnLockLevel).LastOrDefault();
        if (bundle is null)
            return null;
        PopBundlePreference.MarkValuePackedShown(type);
        Sounder.Play("Boo");
        return bundle;
    }
}
