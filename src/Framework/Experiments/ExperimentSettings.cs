using Vantrel.Framework.Experiments.Local;
using Vantrel.Framework.Experiments.Remote;

namespace Vantrel.Framework.Experiments;

/// <summary>The content of the text "ExperimentSettings": which experiments this version runs.</summary>
internal sealed class ExperimentSettings
{
    [Stored("showLog")] public bool ShowLog { get; init; }
    [Stored("debugMode")] public bool DebugMode { get; init; }
    [Stored("customReportProperty")] public string? CustomReportProperty { get; init; }
    [Stored("localExperiments")] public LocalExpConfig[]? LocalExperiments { get; init; }
    [Stored("remoteExperiments")] public RemoteExpConfig[] RemoteExperiments { get; init; } = [];

    public static ExperimentSettings Load()
    {
        const string Failed = "Error loading experiment configuration file: ";
        var text = Assets.Text("ExperimentSettings") ?? throw new InvalidDataException(Failed + "asset not found");
        var settings = JsonTree.ParseOrMissing(text).IsObject ? Json.Read<ExperimentSettings>(text) : null;
        return settings ?? throw new InvalidDataException(Failed + "parsing to object failed");
    }
}
