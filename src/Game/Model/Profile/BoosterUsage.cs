namespace Vantrel.Game.Model.Profile;

/// <summary>The boosters chosen before one play.</summary>
public record struct BoosterUsage
{
    public bool IsMagnetUsed { get; set; }
    public bool IsStopwatchUsed { get; set; }
    public int WizardHatLevel { get; set; }

    /// <summary>How the play was started, as analytics reports it.</summary>
    public string? StartFrom { get; set; }
}
