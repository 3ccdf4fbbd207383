using R3;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Bars;

/// <summary>The bar toward the next pack. It loads at the start, and again after the last pack, when it goes away.</summary>
public sealed class PackProgressController : SingleScopeController<IPackProgressInteractor>
{
    private const int LastPackLevel = 90;

    private readonly SerialSlot _subscription = new();

    public required PackProgressPresenterProxy PresenterProxy { get; init; }

    protected override void OnEnable() => _subscription.Current = Broker.Default.Subscribe<PackCloseMessage>(_ =>
    {
        if (ReactStore.Store.Instance.Player.MainLevel.Value >= LastPackLevel)
            Load();
    });

    protected override void OnStart() => Load();

    private void Load() => Requester.LoadInitialData(PresenterProxy);

    protected override void OnDisable() => _subscription.Clear();
}

/// <summary>A pack's opening is over.</summary>
public sealed record PackCloseMessage : UIMessage<PackCloseMessage>
{
    public static PackCloseMessage Instance { get; } = new();
}

public interface IPackProgressInteractor
{
    void LoadInitialData(IPackProgressPresenter presenter);

    void UpdateProgress();
}

/// <summary>Finds the player's place between two packs. A win that is still to be celebrated does not count yet.</summary>
public sealed class PackProgressInteractor(
    IPackProgressDataGateway packs, IPlayerLevelDataGateway player, ICongratulationsGateway congratulations, IGameRecordGateway records)
    : IPackProgressInteractor
{
    private IPackProgressPresenter? _presenter;

    public void LoadInitialData(IPackProgressPresenter presenter)
    {
        _presenter = presenter;
        UpdateProgress();
    }

    public void UpdateProgress()
    {
        var level = player.GetLevel() - (congratulations.IsUncelebratedWin(records.GetLastGameRecord()) ? 1 : 0);
        _presenter?.UpdateProgress(new(level, packs.GetLastPackLevel(level), packs.GetNextPackLevel(level)));
    }
}

public sealed record PackProgressResponse(int PlayerLevel, int LastPackLevel, int NextPackLevel);

public interface IPackProgressPresenter
{
    void UpdateProgress(PackProgressResponse response);

    void UpdateNextLevel(int level);
}

public sealed class PackProgressPresenter(PackProgressPresentation presentation) : IPackProgressPresenter
{
    public void UpdateProgress(PackProgressResponse response)
    {
        var (level, last, next) = response;
        presentation.Visible.Value = next > 0;
        presentation.Progress.Value = (float)(level - last - 1) / (next - last);
        UpdateNextLevel(next);
    }

    public void UpdateNextLevel(int level) => presentation.NextLevel.Value = $"Lv.{level}";
}

public sealed class PackProgressPresenterProxy : PresenterProxy<IPackProgressPresenter>, IPackProgressPresenter
{
    public void UpdateProgress(PackProgressResponse response) => Presenter.UpdateProgress(response);

    public void UpdateNextLevel(int level) => Presenter.UpdateNextLevel(level);
}

public sealed class PackProgressPresentation : IDisposable
{
    public Value<bool> Visible { get; } = new();

    public Value<float> Progress { get; } = new();

    public Value<string> NextLevel { get; } = new("");

    public void Dispose() => Disposable.Dispose(Visible, Progress, NextLevel);
}

/// <summary>It shows and hides the bar's parent node, so it must not sit on or below that node.</summary>
public sealed class PackProgressView : UIView<PackProgressPresentation>
{
    public required ProgressBar ProgressBar { get; init; }

    public required Text[] NextLevelTexts { get; init; }

    protected override IDisposable OnSubscribe(PackProgressPresentation presentation) => Disposable.Combine(
    [
        presentation.Progress.Subscribe(progress => ProgressBar.Progress = progress),
        presentation.Visible.Subscribe(ProgressBar.Node.Parent!.SetActive),
        .. NextLevelTexts.Select(presentation.NextLevel.SubscribeToText),
    ]);
}

/// <summary>
/// Grows the pack bar to its value while the home screen comes in.
/// It writes the bar in every frame for as long as it is enabled.
/// </summary>
public sealed class PackProgressFillView : UIView<PackProgressPresentation>
{
    private float _progress;

    public required ProgressBar ProgressBar { get; init; }

    /// <summary>The share of its value that the bar shows.</summary>
    public float FillAmount { get; set; }

    protected override IDisposable OnSubscribe(PackProgressPresentation presentation) =>
        presentation.Progress.Subscribe(progress => _progress = progress);

    protected override void OnUpdate() => ProgressBar.Progress = Numbers.Clamp01(_progress) * Numbers.Clamp01(FillAmount);

    /// <summary>Leaves the bar at its value, for the celebrations to fill on from.</summary>
    public void Finish()
    {
        FillAmount = 1;
        OnUpdate();
        Enabled = false;
    }
}
