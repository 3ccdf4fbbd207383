using Vantrel.Game.Core.State;

namespace Vantrel.Game.Model.Profile;

/// <summary>The boosters chosen before one play.</summary>
public record struct BoosterUsage
{
    public bool IsMagnetUsed { get; set; }
    public bool IsStopwatchUsed { get; set; }
    public int WizardHatLevel { get; set; }

    /// <summary>How the play was started, as analytics reports it.</summary>
    public string? StartFrom { get; set; }

    /// <summary>The items of the chosen boosters. The play costs one of each, and a booster whose item is missing here does nothing.</summary>
    public readonly IEnumerable<string> Items => Boosters.Where(booster => booster.IsUsed).Select(booster => booster.Item);

    public static IEnumerable<string> AllItems => default(BoosterUsage).Boosters.Select(booster => booster.Item);

    private readonly (bool IsUsed, string Item)[] Boosters =>
        [(IsMagnetUsed, ItemNames.Magnet), (IsStopwatchUsed, ItemNames.Stopwatch)];
}
