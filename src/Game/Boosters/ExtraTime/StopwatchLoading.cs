/*
 * Reads the switch anew at each access, true for the variant and false for the control, so
 * settings kept by a caller don't follow a later change.
 */
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.ExtraTime;

/// <summary>Chooses between two stopwatches by a switch.</summary>
public sealed class StopwatchLoading : SettingsAsset
{
    public required StopwatchSettings StopwatchControl { get; set; }
    public required StopwatchSettings StopwatchVariant { get; set; }
    public required BoolReactiveChannel ReactiveChannel { get; set; }

    public StopwatchSettings StopwatchSettings => ReactiveChannel.Value ? StopwatchVariant : StopwatchControl;
}
