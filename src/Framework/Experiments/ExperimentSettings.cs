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
        return (JsonTree.ParseOrMissing(text).IsObject ? Json.Read<ExperimentSettings>(text) : null) ?? throw new InvalidDataException(Failed + "parsing to object failed");
    }
}

internal abstract class BasicExperimentConfig
{
    [Stored("id")] public int Id { get; init; }
    [Stored("experimentName")] public string ExperimentName { get; init; } = "";

    public virtual bool Check() => Id is >= 1 and <= 999 && !string.IsNullOrWhiteSpace(ExperimentName);
}
