/*
 * Drives the button through a play. A play message restores the cover, sets the lock by level and
 * clears leftover free uses; the game's start may then grant one guided free use. Consuming the
 * prop publishes BoxAdderMessage, and this class removes the cover on receiving that message, so a
 * well opened from elsewhere takes the same path. _isOpen records the open well, while
 * _boxAdderCanExecute gates the command; delayed steps set the gate from _isOpen, so they do not
 * re-enable the button over an open well.
 */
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
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.Playing;
using Vantrel.Game.Session;
using Vantrel.Game.Session.Flights;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.LevelScene.Slots;

/// <summary>
/// The button on the slot bar's eighth well: locked at first, free once, and gone for the rest of a play once the well is open.
/// </summary>
public sealed class CollectionSlotAdderBehaviour : Component
{
    public const string DismissState = "ExtraSlot_Dismiss";

    private const string Prop = ItemNames.BoxAdder;
    private const float GuideSeconds = 2;

    private readonly Value<bool> _boxAdderCanExecute = new(true);
    private readonly SerialSlot _binding = new();
    /// <summary>
    /// Zero until the first play message arrives; CheckBoxAdderState then falls back to the
    /// profile's level.
    /// </summary>
    private int _levelId;
    private bool _isOpen;

    public required ScriptableCommand BoxAdderCommand { get; set; }

    /// <summary>Plays on the cover of the eighth well, which carries the button.</summary>
    public required StatePlayer ExtraSlot { get; set; }

    public required PropsCollect BoxAdderCollect { get; set; }
    public required PropsButton BoxAdderPropsBtn { get; set; }

    private static Player Profile => Director.Instance.Store.Player;
    private static ReactStore.Player Shown => ReactStore.Store.Instance.Player;
    private static bool WasGuided => UIPreferences.GetPropsGuideState(Prop);

    protected override void OnStart()
    {
        Broker.Default.Subscribe<PlayerUI.AddProps>(OnAddProps).AddTo(this);
        Broker.Default.Subscribe<GameUI.Play>(OnPlay).AddTo(this);
        Broker.Default.Subscribe<GameUI.GameStarted>(_ => GuideIfDue().Detach()).AddTo(this);
        Broker.Default.Subscribe<BoxAdderMessage>(_ => RemoveCover()).AddTo(this);
        ResetBehaviour();
        BindBoxAdder(BoxAdderCommand);
        Shown.BoxAdder.Count.Subscribe(count => BoxAdderPropsBtn.Amount = count).AddTo(this);
    }

    private void OnPlay(GameUI.Play play)
    {
        _levelId = play.LevelId;
        ResetBehaviour();
    }

    public void ResetBehaviour()
    {
        RestoreCover();
        CheckBoxAdderState();
        ResetPropsFreeCount();
        _boxAdderCanExecute.Value = true;
    }

    private void RestoreCover()
    {
        _isOpen = false;
        ExtraSlot.Enabled = true;
        // Evaluating once applies the start of the dismissal, and disabling the player holds the
        // cover there until RemoveCover enables it and lets the state run.
        ExtraSlot.Play(DismissState);
        ExtraSlot.Evaluate();
        ExtraSlot.Enabled = false;
    }

    public void CheckBoxAdderState()
    {
        if (_levelId == 0)
            _levelId = Profile.MainGameLevel;

        // On the unlock level itself the button opens only after the guide was shown. If that
        // level were 9, level 8 locks, 9 depends on the guide, and 10 unlocks.
        if (_levelId > UnlockLevels.BoxAdder || _levelId == UnlockLevels.BoxAdder && WasGuided)
            BoxAdderPropsBtn.Unlock();
        else
            BoxAdderPropsBtn.Lock();
        BoxAdderPropsBtn.Amount = Shown.BoxAdder.Count.Value;
    }

    /// <summary>A free use holds for one play only.</summary>
    public static void ResetPropsFreeCount()
    {
        // Otherwise both the stored and the displayed count are cleared, so that they stay equal.
        if (Shown.BoxAdder.FreeCount.Value <= 0)
            return;
        Profile.SetItemFreeCount(Prop, 0);
        Shown.SetFreePropsCount(Prop, 0);
    }

    public void BindBoxAdder(IReactiveCommand command)
    {
        Logger.Log("Bind BoxAdder Success!");
        _binding.Current = command.BindToProps(BoxAdderPropsBtn.Button, Shown.BoxAdder, OnBoxAdderConsumed, _boxAdderCanExecute);
    }

    private async Task GuideIfDue()
    {
        if (_levelId != UnlockLevels.BoxAdder || WasGuided)
            return;

        Profile.AddItemFreeCount(Prop, 1);
        Shown.AddFreeProps(Prop, 1);
        _boxAdderCanExecute.Value = false;
        BoxAdderPropsBtn.ShowPropsGuide(Token).Detach();
        // Recorded before the wait, so leaving during the guide does not earn a second free use.
        UIPreferences.SetPropsGuideState(Prop, true);
        await Wait.Seconds(GuideSeconds, Token);
        // A magic tile may have opened the well during the wait, so the gate follows _isOpen
        // instead of simply reopening.
        _boxAdderCanExecute.Value = !_isOpen;
    }

    /// <summary>
    /// Only logs the click; the use itself runs through the command binding, which calls
    /// OnBoxAdderConsumed.
    /// </summary>
    [Audio("Boo")]
    public void OnBoxAdderClick() => Aspect.Run(this, static () => Logger.Log("OnBoxAdderClick"));

    private void OnBoxAdderConsumed()
    {
        _boxAdderCanExecute.Value = false;
        // A free use is not counted as a prop spent.
        if (!BoxAdderPropsBtn.IsFreeState)
            Exp16DataTool.Instance.AddCyclePropUse(1);
        // Set before TrackToolUse, which builds its event from the same shared facts.
        PropsTrackTool.Instance.IsUsedBoxAdder = true;
        TrackToolUse();
        Sounder.Play("SlotOpen");
        new BoxAdderMessage().Publish();
    }

    private static void TrackToolUse()
    {
        var facts = PropsTrackTool.Instance;
        Tracker.SendEvent(
            "tool_use", Tracker.CurrentLevelId,
            facts.GetToolNameParam(NameForProps.BoxAdder), facts.GetToolCountParam(Shown.BoxAdder.Count.Value),
            facts.GetBoxRemainParam(), facts.GetBoxPairNumParam(), facts.GetUseBoosterParam(), facts.GetTimeRemainParam(),
            facts.GetPlayedCountsParam(Shown.CurrentMainLevelAttempts), facts.GetFieldModelCount());
    }

    /// <summary>Also disables the button, because after a magic tile has opened the well it would spend a prop for nothing.</summary>
    private void RemoveCover()
    {
        // Stands before the guard so that a repeated message also closes the gate, while the
        // cover's dismissal plays only once.
        _boxAdderCanExecute.Value = false;
        if (_isOpen)
            return;

        _isOpen = true;
        BoxAdderPropsBtn.HideTipEffect(showHideAnimator: false);
        ExtraSlot.Enabled = true;
        ExtraSlot.Play(DismissState);
    }

    private void OnAddProps(PlayerUI.AddProps bought)
    {
        // Reacts only to this prop, and only when it was bought from the PropsNotEnough window.
        if (bought is not { PropsName: Prop, Sender: PropsNotEnough })
            return;

        Logger.Log($"Receive Props {bought}");
        // With nothing left to spend, the button waits until the bought props have flown in. With
        // a count of 1 it stays usable meanwhile.
        if (Shown.BoxAdder is { Count.Value: <= 0, FreeCount.Value: <= 0 })
            _boxAdderCanExecute.Value = false;

        BoxAdderCollect
            .DoJumpCollect(Prop, bought.SourcePosition, bought.SizeDelta, bought.SeenCount, () => _boxAdderCanExecute.Value = !_isOpen)
            .Link(Node);
    }

    protected override void OnDestroy() => _binding.Dispose();
}
