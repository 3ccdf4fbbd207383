/*
 * Turns each message into one vibration, raised at once or after a cancellable wait.
 */
using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Core.Haptics;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Vibrates for a skill, after the delay that it asks for.</summary>
public sealed class VibratorPresenter : VisualEffectPresenter<VibratorMessage>
{
    public required OneShotVibrationChannel OneShotVibrationChannel { get; set; }

    protected override Task Display(VibratorMessage message) => OnVibratorEvent(message);

    private async Task OnVibratorEvent(VibratorMessage message)
    {
        Log.Info($"VibrationDelay={message.Delay}");
        // Dividing by 1000.0 keeps the fraction: a delay of 165 waits 0.165 seconds, where
        // whole-number division would give 0.
        if (message.Delay > 0)
            await Wait.Seconds(message.Delay / 1000.0, CancellationToken);
        OneShotVibrationChannel.Raise(message.Duration);
    }
}
