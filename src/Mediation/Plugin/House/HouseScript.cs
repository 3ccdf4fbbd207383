/*
 * Describes deviations from a unit's configured terms. ApplyTo works those on delay, price, fill,
 * bid and show into the terms, while HouseUnit reads the remaining switches itself as it loads and
 * shows.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Plugin.House;

/// <summary>Makes house ads behave otherwise than their table says, as a real network may.</summary>
public sealed record HouseScript
{
    public static readonly HouseScript Normal = new();
    public static readonly HouseScript NoFill = new() { Fills = false };
    public static readonly HouseScript Slow = new() { Delay = 3 };
    public static readonly HouseScript ShowFails = new() { FailsToShow = true };

    /// <summary>
    /// Null in this, Price or Fills keeps the configured value.
    /// </summary>
    public float? Delay { get; init; }
    public float? Price { get; init; }
    public bool? Fills { get; init; }
    public bool FailsToBid { get; init; }
    public bool NeverAnswers { get; init; }
    public bool FailsToShow { get; init; }
    public bool ThrowsWhenShown { get; init; }
    public bool WithholdsReward { get; init; }
    public bool NeverReportsClose { get; init; }
    public bool PaysAfterClose { get; init; }

    /// <summary>
    /// Gives a changed copy, so the shared table stays intact. Fills can turn a failing unit into a
    /// filling one, but FailsToBid and FailsToShow can only take a success away.
    /// </summary>
    internal MediumExtras ApplyTo(MediumExtras terms) => terms with
    {
        LoadTime = Delay ?? terms.LoadTime,
        ReturnECpm = Price ?? terms.ReturnECpm,
        MonitorSuccess = Fills ?? terms.MonitorSuccess,
        BiddingMonitorSuccess = terms.BiddingMonitorSuccess && !FailsToBid,
        ShowSuccess = terms.ShowSuccess && !FailsToShow,
    };
}

/// <summary>How a network's start goes.</summary>
public enum NetworkStart { Succeeds, Fails, Throws }
