/*
 * Binds the offer from its route to the card before the dialog comes in, and reports the view once
 * it has entered.
 */
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Popups;

/// <summary>Offers a pack of two to seven goods.</summary>
public sealed class ComposeBundleView : OfferView
{
    public const string Path = "/ComposeBundleDialog";

    /// <summary>The same dialog in gold.</summary>
    public const string RecallPath = "/RecallBundleDialog";

    public required ComposeBundleController Controller { get; init; }

    protected override void OnEnterQuery()
    {
        Sounder.Play("Boo");
        Controller.BindBundle(Offer);
    }

    protected override void OnEntered()
    {
        // Outside the experiment group every pack is reported, as a comeback or a combination.
        // Inside it only the beginner pack is, and other packs send nothing.
        if (!LocalGroupUtils.IsExp10GroupBC())
            Tracker.SendEvent(Offer.IsComeback ? "return_pack_pv" : "combo_pack_pv", LevelId);
        else if (Offer.ProductId == Exp10BundleDataTool.BeginnerPack)
            Tracker.SendEvent("iap_bundle_pv", ("scene", "beginnerBundle"), LevelId);
    }
}
