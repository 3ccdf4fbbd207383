using Vantrel.Game.Core.Haptics;

namespace Vantrel.Game.Boosters.Visuals.Parts;

/// <summary>Lets the broom's stroke be felt.</summary>
public sealed class BoxCleanerAnimationEvent : Component
{
    public required OneShotVibrationChannel BoxCleanerVibrationChannel { get; set; }

    public void OnBroomStart() => BoxCleanerVibrationChannel.Raise();
}
