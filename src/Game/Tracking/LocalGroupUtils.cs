/*
 * Answers yes-or-no questions about experiment groups. Each question passes its experiment's name
 * to GetExpGroup, which asks ExperimentClient and compares nothing itself; the question then
 * compares the group with B or C. Nothing is cached here, so each call asks the client again.
 */
using Vantrel.Framework.Experiments;

namespace Vantrel.Game.Tracking;

/// <summary>The game's questions about its experiments. One that is not open counts as group A, the unchanged game.</summary>
public static class LocalGroupUtils
{
    /// <summary>
    /// Names that several questions share are constants, so that the B and C checks of one
    /// experiment cannot drift apart in spelling.
    /// </summary>
    private const string StepPricing = "iapStepPricing_exp_10";
    private const string ModelEnlarge = "modelEnlarge_exp_15";
    private const string ResourceIssue = "dynamicResourceIssue_exp_16";

    /// <summary>
    /// The pattern binds the client's single answer to group and rejects Invalidate. As that case
    /// becomes A, both the B and the C question are then false.
    /// </summary>
    public static ExperimentGroup GetExpGroup(string expName) =>
        ExperimentClient.WhichGroup(expName) is var group and not ExperimentGroup.Invalidate ? group : ExperimentGroup.A;

    public static bool IsExp10GroupB() => GetExpGroup(StepPricing) == ExperimentGroup.B;
    public static bool IsExp10GroupC() => GetExpGroup(StepPricing) == ExperimentGroup.C;
    /// <summary>
    /// For a player in group C the first check is false and the second true; in group B the second
    /// is not evaluated.
    /// </summary>
    public static bool IsExp10GroupBC() => IsExp10GroupB() || IsExp10GroupC();
    public static bool IsExp11GroupB() => GetExpGroup("winStreak_exp_11") == ExperimentGroup.B;
    public static bool IsExp12GroupB() => GetExpGroup("dynamicAdsCD_exp_12") == ExperimentGroup.B;
    public static bool IsExp14GroupB() => GetExpGroup("levelTuning_exp_14") == ExperimentGroup.B;
    public static bool IsExp15GroupB() => GetExpGroup(ModelEnlarge) == ExperimentGroup.B;
    public static bool IsExp15GroupC() => GetExpGroup(ModelEnlarge) == ExperimentGroup.C;
    public static bool IsExp16GroupB() => GetExpGroup(ResourceIssue) == ExperimentGroup.B;
    public static bool IsExp16GroupC() => GetExpGroup(ResourceIssue) == ExperimentGroup.C;
    public static bool IsExp16GroupBC() => IsExp16GroupB() || IsExp16GroupC();
    public static bool IsExp17GroupB() => GetExpGroup("comboEffectRemove_exp_17") == ExperimentGroup.B;
    public static bool IsExp18GroupB() => GetExpGroup("levelTheme_exp_18") == ExperimentGroup.B;
}
