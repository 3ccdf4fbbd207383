/*
 * Hands out one of two frost settings, as the channel stands at the moment of reading.
 */
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Chooses between two frosts by a switch.</summary>
public sealed class FreezeTimeEffectLoading : SettingsAsset
{
    public required FreezeTimeEffect FreezeTimeEffectControl { get; set; }
    public required FreezeTimeEffect FreezeTimeEffectVariant { get; set; }
    public required BoolReactiveChannel ReactiveChannel { get; set; }

    /// <summary>
    /// FreezeTimePresenter keeps the result from OnEnable, so a later switch does not reach it
    /// until then.
    /// </summary>
    public FreezeTimeEffect FreezeTimeEffect => ReactiveChannel.Value ? FreezeTimeEffectVariant : FreezeTimeEffectControl;
}
