using Vantrel.Game.Core.Haptics;

namespace Vantrel.Game.Boosters.Visuals.Parts;

/// <summary>Vibrates when the broom begins its stroke.</summary>
public sealed class BoxCleanerAnimationEvent : Component
{
    public required OneShotVibrationChannel BoxCleanerVibrationChannel { get; set; }

    public void OnBroomStart() => BoxCleanerVibrationChannel.Raise();
}
