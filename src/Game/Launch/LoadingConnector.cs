using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Model;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Launch;

/// <summary>
/// Runs the loading scene: starts all loading tasks, publishes their mean progress, and then opens the tutorial or the home scene.
/// </summary>
public sealed class LoadingConnector : BaseConnector
{
    /// <summary>Long enough for the bar to be seen full.</summary>
    private const float ClosingDelay = 0.3f;

    private static readonly string[] _fixedTasks =
    [
        nameof(InitApplicationTask),
        nameof(LocalGroupTask),
        nameof(ScheduleNotificationTask),
        nameof(MagicRaceTask),
        nameof(LevelLayerTask),
        nameof(PurchaseTask),
    ];

    private readonly LoadingProgressMessage _progressMessage = new();
    private bool _isComplete;

    public required MagicRaceChannel MagicRaceChannel { get; set; }

    public required ActiveChannel MagicRaceActiveChannel { get; set; }

    public IReadOnlyList<ScriptableRemoteConfig> ScriptableRemoteConfigs { get; set; } = [];

    public IReadOnlyList<ScriptableLocalConfig> ScriptableLocalConfigs { get; set; } = [];

    public required LevelLayerTask LevelLayerTask { get; set; }

    /// <summary>Started after the fixed tasks.</summary>
    public IReadOnlyList<ScriptableLoadingTask> ScriptableLoadingTasks { get; set; } = [];

    /// <summary>Loading has no time-out, so nothing reads this.</summary>
    public BoolVariable? NoTimeOut { get; set; }

    public OrderedDictionary<string, float> LoadingProgressDict { get; } = [];

    protected override void Init()
    {
        Router = new OGUIRouter(Canvas, Routes.LoadingRoutes);
        AddLoadingTask(_fixedTasks);
        foreach (var task in ScriptableLoadingTasks)
            AddLoadingTask(task.GetType().Name);
        TrackerDataTool.Instance.UpdateTrackScene(TrackerScene.loading);
    }

    public void AddLoadingTask(string name) => LoadingProgressDict.Add(name, 0);

    public void AddLoadingTask(IEnumerable<string> names)
    {
        foreach (var name in names.Distinct())
            AddLoadingTask(name);
    }

    public void RemoveLoadingTask(string name)
    {
        LoadingProgressDict.Remove(name);
        OnLoadingProgressChanged(name, 0);
    }

    /// <summary>There is nothing to open, because the loading view is part of the scene.</summary>
    protected override void LoadRootView() { }

    protected override void OnSceneStart() => StartLoadingTask().Detach();

    private async Task StartLoadingTask()
    {
        Logger.Log("StartLoadingTask...");
        if (D.Resolve<IAnalysis>() is { } analysis)
            await analysis.InitTask;

        // The order matters. Each task runs up to its first wait before the next begins, and the first one counts this launch,
        // which the others need in order to tell a new player.
        var groups = new LocalGroupTask { ScriptableLocalConfigs = ScriptableLocalConfigs };
        ScheduleAll(
            new InitApplicationTask(),
            new MagicRaceTask(MagicRaceChannel, Store.StorableMagicRaceConductor, Store.StorablePlayer),
            LevelLayerTask);
        var groupsEnded = Schedule(groups);
        var purchases = new PurchaseTask { GroupsKnown = Task.WhenAny(groups.GroupsKnown, groupsEnded) };
        ScheduleAll([purchases, new ScheduleNotificationTask(), .. ScriptableLoadingTasks]);
        MagicRaceActiveChannel.IsActivated.Value = true;
    }

    private void ScheduleAll(params ReadOnlySpan<ILoadingTask> tasks)
    {
        foreach (var task in tasks)
            Schedule(task).Detach();
    }

    /// <summary>A task that fails counts as done, or the loading screen would stay for ever.</summary>
    public async Task Schedule(ILoadingTask task, string? name = null)
    {
        name ??= task.GetType().Name;
        var progress = new LoadingProgress(value => OnLoadingProgressChanged(name, value));
        try
        {
            await task.Execute(progress);
        }
        catch (Exception error)
        {
            Logger.LogError($"The loading task {name} has failed, and the game goes on without it. {error}");

            // The task's earlier reports may still be queued for the main thread, and would overwrite a value that was set
            // directly. Reporting in the same way puts this one behind them.
            progress.Report(1);
        }
    }

    private void OnLoadingProgressChanged(string name, float value)
    {
        if (LoadingProgressDict.ContainsKey(name))
            LoadingProgressDict[name] = value;
        if (value >= 1)
            Logger.Log($"{name} Complete!");

        var mean = LoadingProgressDict.Values.Sum() / LoadingProgressDict.Count;
        _progressMessage.Progress = mean;
        _progressMessage.Publish();
        Logger.Log($"LoadingProgress: {mean}");
        if (mean == 1 && !_isComplete)
            OnLoadingTaskComplete(ClosingDelay).Detach();
    }

    private async Task OnLoadingTaskComplete(float delay)
    {
        Logger.Log("LoadingTaskComplete!");
        _isComplete = true;
        var pause = Wait.Seconds(delay, Token);
        var isNewPlayer = Store.IsFirstOpen && Store.Player.MainGameLevel == 1;
        await Director.CutSceneForGoodAsync(isNewPlayer ? SceneKeys.GuideGame : SceneKeys.Home, pause);
    }

    protected override void OnDestroy() => TrackerDataTool.Instance.RemoveTrackScene(TrackerScene.loading);
}

public static class Routes
{
    /// <summary>The loading scene has a router like every scene, though it pushes nothing.</summary>
    public static IReadOnlyList<RouteRecord> LoadingRoutes { get; } = ["index", "home"];
}
