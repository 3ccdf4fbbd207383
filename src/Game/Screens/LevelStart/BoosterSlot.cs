using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Screens.Playing;
using Vantrel.Game.Session.Flights;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Screens.LevelStart;

/// <summary>
/// One booster on the level-start screen: its lock, its count, whether it is chosen, and its offers when there is none left.
/// </summary>
public sealed class BoosterSlot(BoosterKind kind) : IDisposable
{
    /// <summary>How long the booster takes to appear once its lock has fallen.</summary>
    private const float AppearSeconds = 0.916f;

    private readonly Value<bool> _canExecute = new();
    private readonly Bag _bindings = new();

    /// <summary>A bought booster that has not landed in the slot yet.</summary>
    private Tween? _flight;

    public BoosterKind Kind => kind;

    /// <summary>The scene binds it to the dialog that sells the booster.</summary>
    public required ScriptableCommand Command { get; init; }

    public required PropGroove Groove { get; init; }

    public required Button Button { get; init; }

    /// <summary>Flies a bought booster into the slot.</summary>
    public required PropsCollect Collect { get; init; }

    public bool IsSelected => Groove.IsSelected;

    public int Count => Stock.Count.Value;

    private ReactStore.Props Stock => ReactStore.Store.Instance.Player.MatchProps(kind.Name);

    public void Connect()
    {
        Stock.Count.Subscribe(count => Groove.Amount = count).AddTo(_bindings);
        Command.BindPropExecutable(Button, _canExecute).AddTo(_bindings);
        Broker.Default.Receive<PlayerUI.AddProps>().Where(message => message.Sender is PropsNotEnough && message.PropsName == kind.Name)
            .Subscribe(FlyIn).AddTo(_bindings);
    }

    private void FlyIn(PlayerUI.AddProps message)
    {
        Logger.Log($"Receive Props {message}");
        _flight = Collect.DoJumpCollect(kind.Name, message.SourcePosition, message.SizeDelta, message.SeenCount, OnLanded)
            .Link(Button.Node);
    }

    private void OnLanded()
    {
        _flight = null;
        RestoreSelection();
    }

    /// <summary>Lets a bought booster land at once: until then the slot neither counts nor chooses it.</summary>
    public void Land() => _flight?.Complete();

    /// <summary>At the booster's first level the slot stays locked until its guide has run.</summary>
    public bool NeedsGuide(int level) => level == kind.UnlockLevel && !UIPreferences.GetPropsGuideState(kind.Name);

    public void ShowFor(int level)
    {
        if (level < kind.UnlockLevel || NeedsGuide(level))
        {
            Groove.Lock();
            return;
        }

        Groove.Unlock();
        _canExecute.Value = true;
        RestoreSelection();
    }

    private void RestoreSelection()
    {
        if (kind.WasSelected())
            Groove.ForceSelect();
    }

    public async Task ShowGuide(CancellationToken token)
    {
        _canExecute.Value = false;
        UIPreferences.SetPropsGuideState(kind.Name, true);
        await Groove.ShowPropsGuide();
        await Wait.Seconds(AppearSeconds, token);
        _canExecute.Value = true;
    }

    /// <summary>
    /// Chooses the booster or puts it back, and remembers that for the next visit. A press while it still flies in can only mean that the
    /// player wants it, even if the landing has just chosen it.
    /// </summary>
    public void Press()
    {
        var wasFlying = _flight is not null;
        Land();
        if (Count <= 0)
        {
            Sounder.Play("Boo");
            return;
        }

        OnBoosterClick(isWanted: wasFlying);
        kind.RememberSelected(IsSelected);
    }

    [Audio("ClickModel")]
    private void OnBoosterClick(bool isWanted) => Aspect.Run(this, () =>
    {
        if (Groove.IsLocked)
            return;

        if (!IsSelected)
            Groove.Select();
        else if (!isWanted)
            Groove.Deselect();
    });

    /// <summary>The bundle to offer before the level: at most once a day, and only to a player without this booster.</summary>
    public Bundle? FindValuePack()
    {
        if (Count > 0 || !PurchaseClient.FetchedSuccess)
            return null;
        if (PopBundlePreference.IsValuePackedShownToday(kind.PackType) || LocalGroupUtils.IsExp10GroupBC())
            return null;
        return BundleManager.Default.GetBundle(kind.BundleId) is { IsUnlocked: true } pack ? pack : null;
    }

    public void ReportUse()
    {
        kind.MarkUsed();
        Exp16DataTool.Instance.AddCyclePropUse(1);
        Tracker.SendEvent(
            "tool_use", Tracker.CurrentLevelId, ("tool_name", kind.ToolName), ("current", Count),
            ("played_counts", ReactStore.Store.Instance.Player.CurrentMainLevelAttempts));
    }

    public void Dispose() => Disposable.Dispose(Groove, _bindings);
}
