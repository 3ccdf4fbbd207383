/*
 * Opens the configured experiments and reports the player's group in each. Initialize loads the
 * settings, opens the local experiments, waits for the remote fetch and opens the remote ones;
 * then it sends a join event per experiment and one user property for them together. The open
 * experiments are kept by name in a shared State, which the lookups, forced groups and closing
 * use. Before an experiment is open, WhichGroup gives Invalidate and forcing a group throws.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Experiments.Local;
using Vantrel.Framework.Experiments.Remote;
using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Experiments;

/// <summary>Puts the player into one group of each experiment, keeps that across runs, and reports the groups to analytics.</summary>
public static class ExperimentClient
{
    private static readonly HostLocal<State> _state = new(() => new());

    public static bool IsInitialized => _state.Value.IsInitialized;

    /// <summary>Remote values are read from the source that serves only the defaults.</summary>
    public static bool DebugMode { get => _state.Value.DebugMode; set => _state.Value.DebugMode = value; }

    /// <summary>The user property that names all groups.</summary>
    public static string ReportProperty => _state.Value.ReportProperty;

    /// <summary>
    /// The order of insertion is the order in the report property, so local experiments precede
    /// remote ones. An experiment opened under a name already present replaces the earlier one and
    /// takes its place.
    /// </summary>
    private static OrderedDictionary<string, BasicExperiment> Experiments => _state.Value.Experiments;

    public static async Task Initialize(InitialConfiguration? configuration = null)
    {
        configuration ??= new();
        await ExperimentUserHelper.Install();
        var settings = ExperimentSettings.Load();
        ExperimentLog.Switch(settings.ShowLog);
        // Overwrites whatever a caller set in DebugMode before initialization.
        DebugMode = settings.DebugMode;
        // A blank setting leaves the default name, game_model, in force.
        if (!string.IsNullOrWhiteSpace(settings.CustomReportProperty))
            _state.Value.ReportProperty = settings.CustomReportProperty;
        await OpenLocalExperiments(settings.LocalExperiments, configuration);
        await OpenRemoteSide(settings, configuration);
        ReportAll();
        // Set last, so it stays false when ReportAll throws over a repeated id.
        _state.Value.IsInitialized = true;
        ExperimentLog.Info("ExperimentClient initialized succeed!");
    }

    private static async Task OpenLocalExperiments(LocalExpConfig[]? configs, InitialConfiguration configuration)
    {
        // Only a missing list is warned about; an empty one is logged with a count of 0.
        if (configs is null)
        {
            ExperimentLog.Warn("There is no localExperiments.");
            return;
        }
        ExperimentLog.Info($"Local experiment's count = {configs.Length}");
        // Where is lazy, so each configuration is checked and filtered just before it is opened,
        // not all of them in advance.
        foreach (var config in configs.Where(config => Admits(config, "experiment", configuration)))
        {
            // When Open gives null the experiment is left out, and WhichGroup later answers
            // Invalidate for its name.
            if (await LocalExperimentHelper.Open(config, configuration) is { } experiment)
                Experiments[config.ExperimentName] = experiment;
            else
                ExperimentLog.Warn($"experiment:[{config.ExperimentName}] is not matched experiment object.");
        }
    }

    private static async Task OpenRemoteSide(ExperimentSettings settings, InitialConfiguration configuration)
    {
        ExperimentLog.Info("Start fetch remote data--------->");
        var distribution = new FirebaseDistributeService();
        var remote = new RemoteClient();
        await remote.WaitRemoteFetchTask(configuration.RemoteTimeoutInMs);
        remote.OnRemoteFetchSuccessEvent += distribution.SyncDistribution;
        // Comes after the wait for the fetch and before the loop below opens the remote
        // experiments.
        distribution.SyncExperiments();
        ExperimentLog.Info("End fetch remote data,Start load remote experiment.");
        foreach (var config in settings.RemoteExperiments.Where(config => Admits(config, "remoteExperiment", configuration)))
            Experiments[config.ExperimentName] = RemoteExperimentHelper.Open(config, remote);
        // Runs when the configured experiments are open but not yet reported.
        if (configuration.ShouldHandleDynamic)
            configuration.ExecuteDynamicExperiment(new ExperimentHandleImpl(configuration, distribution));
    }

    private static bool Admits(BasicExperimentConfig config, string kind, InitialConfiguration configuration)
    {
        var isCorrect = config.Check();
        // The caller's filter is asked only about a configuration that has passed Check. The same
        // flag then selects which of the two objections is logged.
        if (isCorrect && configuration.ExecuteFilter(config.ExperimentName))
            return true;
        var objection = isCorrect ? "is filtered by delegate." : "is not correct!filter it";
        ExperimentLog.Warn($"{kind}:[{config.ExperimentName}] {objection}");
        return false;
    }

    private static void ReportAll()
    {
        // The dictionary keeps names unique but not ids, and the reports tell experiments apart by
        // id alone. With the ids 12, 15, 12, the joins of the first two are sent before the third
        // throws, and the user property is not set.
        HashSet<int> ids = [];
        foreach (var experiment in Experiments.Values)
        {
            if (!ids.Add(experiment.Id))
                throw new InvalidOperationException(
                    $"In experiments conducted in the same batch, the id [{experiment.Id}] cannot be repeated.");
            ReportJoin(experiment);
            ExperimentLog.Info(
                $"Experiment:[name:{experiment.Name},id:{experiment.Id}] is grouped into {experiment.Group},"
                + $"grouped by {experiment.GroupSource}");
        }
        ReportGroups();
    }

    /// <summary>
    /// Without an analytics module nothing is sent, and no error is raised.
    /// </summary>
    private static void ReportJoin(IExperiment experiment) =>
        D.Resolve<IAnalysis>()?.SendEvent("join_exp", ("current_group", GetReportingMsg(experiment)));

    /// <summary>
    /// An experiment with id 12 in group B and a remote one with id 7 and no group give "12b_7n".
    /// With no open experiment the value is the text "null".
    /// </summary>
    private static void ReportGroups() => D.Resolve<IAnalysis>()?.SetUserProperty(
        ReportProperty, Experiments.Count == 0 ? "null" : string.Join('_', Experiments.Values.Select(GetReportingMsg)));

    /// <summary>The id and the group's small letter, as in "12b". A remote experiment without a group reports "n".</summary>
    public static string GetReportingMsg(IExperiment experiment) => experiment switch
    {
        { Group: not ExperimentGroup.Invalidate } => $"{experiment.Id}{experiment.Group}".ToLowerInvariant(),
        { ExperimentMode: ExperimentMode.Remote } => $"{experiment.Id}n",
        _ => throw new InvalidOperationException("Local experiment can not be group to [ExperimentGroup.Invalidate]."),
    };

    /// <summary><see cref="ExperimentGroup.Invalidate"/> for an experiment that is not open.</summary>
    public static ExperimentGroup WhichGroup(string name) => Experiments.GetValueOrDefault(name)?.Group ?? ExperimentGroup.Invalidate;

    /// <summary>
    /// The array is a copy, so later openings and closings do not change it, but the experiments in
    /// it are the live ones.
    /// </summary>
    public static BasicExperiment[] GetAllOpenedExperiments() => [.. Experiments.Values];

    /// <summary>
    /// Null for an unknown name and also for a remote experiment.
    /// </summary>
    public static LocalExperiment? GetLocalExperiment(string name) => Experiments.GetValueOrDefault(name) as LocalExperiment;

    /// <summary>Forces a group and reports it; with <paramref name="serialized"/> it also holds in later runs.</summary>
    public static void SwitchExperimentIntoGroupForce(string name, ExperimentGroup group, bool serialized)
    {
        var experiment = Experiments.GetValueOrDefault(name)
            ?? throw new ArgumentException($"You should open the experiment [{name}] first!");
        // Forcing the group that is already forced changes nothing, so nothing is reported or
        // stored. A group beyond the experiment's count, such as D where GroupCount is 3, makes
        // SetForceGroup throw before any report.
        if (!experiment.SetForceGroup(group))
            return;
        OnExperimentGroupChanged(experiment);
        if (serialized)
            experiment.Store().Detach();
    }

    /// <summary>
    /// One join event is enough for the changed experiment, but the user property names all groups
    /// and has to be built again as a whole.
    /// </summary>
    private static void OnExperimentGroupChanged(IExperiment experiment)
    {
        ReportJoin(experiment);
        ReportGroups();
    }

    /// <summary>Forgets an experiment and its record. The next start opens it again, with a fresh group.</summary>
    public static void CloseExperiment(string name)
    {
        // Taken out of the dictionary before Close clears its group, so lookups no longer find it
        // by then. An unknown name does nothing.
        if (Experiments.Remove(name, out var experiment))
            experiment.Close();
    }

    /// <summary>
    /// Gathers what the client remembers into one object, which HostLocal creates as a whole with
    /// these defaults.
    /// </summary>
    private sealed class State
    {
        public readonly OrderedDictionary<string, BasicExperiment> Experiments = [];
        public string ReportProperty = "game_model";
        public bool DebugMode;
        public bool IsInitialized;
    }
}
