using Vantrel.Game.Core.Haptics;

namespace Vantrel.Game.Boosters.Hats;

/// <summary>Vibrates when the hat's animation calls for it.</summary>
public sealed class MagicHatAnimCallback : Component
{
    public required OneShotVibrationChannel MagicHatVibrationChannel { get; set; }

    public void StartSharking()
    {
        Log.Info("DoVibration 开始震动");
        MagicHatVibrationChannel.Raise();
    }
}
