using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Switches;

namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>Vibrates if the player's switch was on when this was made.</summary>
public sealed class OrrinVibrator : IDisposable
{
    private IVibration? _motor = UIPreferences.VibratorEnable ? Vibrator.Motor : null;

    public void VibrateForGivenDuration(int durationInMilliseconds) => _motor?.Pulse(durationInMilliseconds);

    public void Dispose() => _motor = null;
}
