namespace Vantrel.Game.Model.Components;

public interface ICombo
{
    /// <summary>What the next merge is worth; 1 means that there is no combo.</summary>
    ReadOnlyValue<int> ComboCount { get; }

    /// <summary>The seconds left for the next merge.</summary>
    ReadOnlyValue<float> Countdown { get; }

    int MaxComboCount { get; }
    bool IsPaused { set; }
    bool IsFrozen { set; }

    /// <summary>Counts a merge, and returns the seconds granted for the next one.</summary>
    float AddCombo();
}
