/*
 * Reads the experiments' configuration from a text asset and holds the rules for an experiment's
 * identity. Load gives a settings object or throws, so callers never get null. A configured
 * experiment can then be tested in two ways: Check answers with a bool, while RequireIdentity
 * throws.
 */
using Vantrel.Framework.Experiments.Local;
using Vantrel.Framework.Experiments.Remote;

namespace Vantrel.Framework.Experiments;

/// <summary>The content of the text "ExperimentSettings": which experiments this version runs.</summary>
internal sealed class ExperimentSettings
{
    [Stored("showLog")] public bool ShowLog { get; init; }
    [Stored("debugMode")] public bool DebugMode { get; init; }
    [Stored("customReportProperty")] public string? CustomReportProperty { get; init; }
    /// <summary>
    /// Can be null, as it has no initial value; the remote list starts empty instead.
    /// </summary>
    [Stored("localExperiments")] public LocalExpConfig[]? LocalExperiments { get; init; }
    [Stored("remoteExperiments")] public RemoteExpConfig[] RemoteExperiments { get; init; } = [];

    public static ExperimentSettings Load()
    {
        const string Failed = "Error loading experiment configuration file: ";
        var text = Assets.Text("ExperimentSettings") ?? throw new InvalidDataException(Failed + "asset not found");
        // Text whose root is not a JSON object, such as an array, gives null here and ends in the
        // exception below.
        var settings = JsonTree.ParseOrMissing(text).IsObject ? Json.Read<ExperimentSettings>(text) : null;
        return settings ?? throw new InvalidDataException(Failed + "parsing to object failed");
    }
}

/// <summary>What identifies a configured experiment.</summary>
internal abstract class BasicExperimentConfig
{
    [Stored("id")] public int Id { get; init; }
    [Stored("experimentName")] public string ExperimentName { get; init; } = "";

    /// <summary>
    /// Both ends count: 1 and 999 pass, 0 and 1000 do not. An id that is never set is 0 and fails.
    /// </summary>
    private bool HasValidId => Id is >= 1 and <= 999;

    public virtual bool Check() => HasValidId && !string.IsNullOrWhiteSpace(ExperimentName);

    /// <summary>
    /// Applies the rules of the base Check, but throws for the first one broken, id before name.
    /// </summary>
    public void RequireIdentity()
    {
        if (!HasValidId)
            throw new InvalidOperationException($"Experiment's id [{Id}] is not allowed!");
        if (string.IsNullOrWhiteSpace(ExperimentName))
            throw new ArgumentException("Experiment's name can not be null or empty.");
    }
}
