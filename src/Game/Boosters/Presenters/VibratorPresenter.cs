using Vantrel.Game.Core.Haptics;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Lets a skill be felt.</summary>
public sealed class VibratorPresenter : VisualEffectPresenter<VibratorMessage>
{
    public required OneShotVibrationChannel OneShotVibrationChannel { get; set; }

    protected override async Task Display(VibratorMessage message)
    {
        Log.Info($"VibrationDelay={message.Delay}");
        if (message.Delay > 0)
            await Wait.Seconds(message.Delay / 1000.0, CancellationToken);
        OneShotVibrationChannel.Raise(message.Duration);
    }
}
