using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Session;
using Vantrel.Game.Session.Flights;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Screens.Playing;

/// <summary>Runs one prop button of the level screen: its lock, its first-use guide, its use, and the arrival of bought props.</summary>
internal sealed class PropControl(string name, int unlockLevel, PropsButton button, PropsCollect collect) : IDisposable
{
    private const float GuideSeconds = 2;

    private readonly Value<bool> _canExecute = new(true);
    private readonly SerialSlot _binding = new();

    /// <summary>Played at each use.</summary>
    public string? Sound { get; init; }

    /// <summary>While this is false the button ignores taps, without looking any different.</summary>
    public bool IsOpen { set => _canExecute.Value = value; }

    private static ReactStore.Player Player => ReactStore.Store.Instance.Player;

    private ReactStore.Props Stock => Player.MatchProps(name);

    /// <summary>Replaces an earlier binding.</summary>
    public void Bind(IReactiveCommand command) => _binding.Current = Disposable.Combine(
        Stock.Count.Subscribe(count => button.Amount = count),
        command.BindToProps(button.Button, Stock, OnConsumed, _canExecute));

    public IDisposable SubscribePropsCollect() =>
        Broker.Default.Receive<PlayerUI.AddProps>()
            .Where(bought => bought.Sender is PropsNotEnough && bought.PropsName == name)
            .Subscribe(FlyIn);

    private void FlyIn(PlayerUI.AddProps bought)
    {
        Logger.Log($"Receive Props {bought}");

        // The profile already holds the prop, so a tap now would use one that the button does not show yet.
        if (Stock.Count.Value <= 0 && Stock.FreeCount.Value <= 0)
            IsOpen = false;
        collect.DoJumpCollect(name, bought.SourcePosition, bought.SizeDelta, bought.SeenCount, () => IsOpen = true)
            .Link(button.Button.Node);
    }

    private void OnConsumed()
    {
        Sounder.Play(Sound);
        TrackToolUse();
        if (!button.IsFreeState)
            Exp16DataTool.Instance.AddCyclePropUse(1);
        button.HideTipEffect(showHideAnimator: true);
    }

    private void TrackToolUse()
    {
        var facts = PropsTrackTool.Instance;
        var tool = TrackerMixin.ToolNameOf(name)!.Value;
        Tracker.SendEvent(
            "tool_use", Tracker.CurrentLevelId, facts.GetToolNameParam(tool), facts.GetToolCountParam(Stock.Count.Value),
            facts.GetBoxRemainParam(), facts.GetBoxPairNumParam(), facts.GetUseBoosterParam(), facts.GetTimeRemainParam(),
            facts.GetPlayedCountsParam(Player.CurrentMainLevelAttempts), facts.GetFieldModelCount(isAdd3: tool == NameForProps.Hint));
    }

    public void ApplyLock(int level)
    {
        if (level < unlockLevel || NeedsGuideAt(level))
            button.Lock();
        else
            button.Unlock();

        // Locking hides the button's plus sign and unlocking does not restore it, so the amount is set again to redraw it.
        button.Amount = Stock.Count.Value;
    }

    public bool NeedsGuideAt(int level) => level == unlockLevel && !UIPreferences.GetPropsGuideState(name);

    /// <summary>Unlocks the button with one free use. It ignores taps until the guide's animation is over.</summary>
    public async Task ShowPropGuideAnim(CancellationToken cancellation)
    {
        IsOpen = false;
        ShowPropsGuide(cancellation);
        await Wait.Seconds(GuideSeconds, cancellation);
        IsOpen = true;
    }

    private void ShowPropsGuide(CancellationToken cancellation)
    {
        new PlayerUI.FreePropsSet(name, 1).Publish();
        Player.AddFreeProps(name, 1);
        button.ShowPropsGuide(cancellation).Detach();
        UIPreferences.SetPropsGuideState(name, true);
    }

    public void DropFreeUses()
    {
        if (Stock.FreeCount.Value <= 0)
            return;
        new PlayerUI.FreePropsSet(name, 0).Publish();
        Player.SetFreePropsCount(name, 0);
    }

    public void Dispose() => _binding.Dispose();
}
