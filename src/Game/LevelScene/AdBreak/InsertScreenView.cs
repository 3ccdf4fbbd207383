/*
 * Takes an ad break from the player's answer back to the running level. TransitionData must supply
 * the level, its groups and the timer before a button is used. Both answers go through
 * ContinueGame, which closes the screen, plays the ad if wanted, counts down, enlarges a group if
 * the ad was completed, then resumes the level and empties the screen's root. The two small
 * components below switch the buttons and tell OnUpdate where the pointer is.
 */
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>
/// The break's offer. Either answer leads through a countdown back into the level;
/// a watched ad makes a group of items big.
/// </summary>
public sealed class InsertScreenView : PanelView
{
    public const string AdScene = "in_level_biggy";
    public const float BeatSeconds = 0.666f;

    private const int Beats = 3;

    private IGame _game = null!;
    private BiggyGroups _groups = null!;
    private InsertScreenData _data = null!;
    private Timer _timer = null!;
    private float _coolDown;
    private bool _isAnswered;

    public required AssetRef<Template> ReadyViewAsset { get; set; }
    public required AssetRef<SoundClip> CountDownAudioAsset { get; set; }
    public required ItemGrowth Growth { get; set; }
    public required Node HintObj { get; set; }
    public required HintEvent HintEvent { get; set; }

    public void TransitionData(InsertScreenData data, BiggyGroups groups, IGame game, float coolDown, Timer timer)
    {
        _data = data;
        _groups = groups;
        _game = game;
        _coolDown = coolDown;
        _timer = timer;
    }

    protected override void OnUpdate()
    {
        // A press over the HintEvent node leaves the hint as it is, so that a click there can
        // still toggle it.
        if (Pointer.PressedThisFrame && !HintEvent.IsEnterHint)
            HintObj.SetActive(false);
    }

    [Audio("Boo")]
    public void OnHintClick() => Aspect.Run(this, () => HintObj.SetActive(!HintObj.ActiveSelf));

    [SendEvent("biggy_no_click", "Level"), Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () => ContinueGame(AdScene, isAdvertise: false).Detach());

    [SendEvent("biggy_get_click", "Level"), Audio("Boo")]
    public void OnGetClick() => Aspect.Run(this, () => ContinueGame(AdScene, isAdvertise: true).Detach());

    private async Task ContinueGame(string adScene, bool isAdvertise)
    {
        // The flag is set before the first await, so a second click during the ad or the countdown
        // does nothing. It is never cleared: one instance serves one break.
        if (_isAnswered)
            return;

        _isAnswered = true;
        OnRouteLeaveAsync().Detach();
        // A refusal short-circuits to false without requesting an ad. An ad that is not completed
        // gives false too, and the level goes on without growth.
        var isRewarded = isAdvertise && await PlayAdvertise(adScene);
        await Wait.NextFrame(Token);
        await PlayCountDown();
        if (isRewarded)
        {
            ClearEntityStatus();
            ChangeEntityScale();
        }

        Reset();
        Destroy();
    }

    /// <summary>Plays the ad, and returns whether it was watched to its end.</summary>
    private static async Task<bool> PlayAdvertise(string adScene) =>
        await Advertiser.Instance.RewardCheckAsync(adScene) == Advertiser.RewardResult.Complete;

    private async Task PlayCountDown()
    {
        // The countdown is placed beside the screen, not below it. Without a playing StatePlayer
        // the wait is skipped.
        if (ReadyViewAsset.Get().Instantiate(Node.Parent).Get<StatePlayer>() is not { IsPlaying: true } countdown)
            return;

        PlayCountDownAudio(CountDownAudioAsset.Get()).Detach();
        // Real seconds, because the level was paused with its clock stopped.
        await Wait.RealSeconds(countdown.ClipLength, Token);
    }

    private async Task PlayCountDownAudio(SoundClip beep)
    {
        // Three beats of 0.666 s take about 2 s. They run detached, so the clip's length alone
        // decides when the countdown ends.
        for (var beat = 0; beat < Beats; beat++)
        {
            Sounder.Instance.Play(AudioReference.Create(beep, AudioType.SoundEffect, 1));
            await Wait.RealSeconds(BeatSeconds, Token);
        }
    }

    private void ClearEntityStatus()
    {
        foreach (var item in _game.Entities.Values.OfType<IFocusable>())
            item.OnFocus(false);
    }

    /// <summary>
    /// BiggyGroups shrinks the group of the last break and picks one of the remaining candidates at
    /// random for Growth. With no candidate, nothing changes size.
    /// </summary>
    public void ChangeEntityScale() => _groups.ChangeEntityScale(_game, Growth);

    /// <summary>Lets the level go on, and starts the cool-down.</summary>
    public void Reset()
    {
        // The cool-down counts from the end of the break, so the time spent on the ad does not use
        // it up.
        if (_coolDown > 0)
            _timer.StartTiming(_coolDown);
        _data.IsMergeEnd = false;
        _game.Resume();
    }

    /// <summary>Takes away the screen and its countdown.</summary>
    public void Destroy()
    {
        var root = Node.Parent!;
        root.SetActive(false);
        Array.ForEach(root.Children, child => child.Destroy());
    }
}

/// <summary>Lets the break's opening animation lock its buttons and free them one by one.</summary>
public sealed class ButtonUIHandle(Button getButton, Button noButton, Button hintButton) : Component
{
    public void StartEvent() => getButton.Interactable = noButton.Interactable = hintButton.Interactable = false;

    public void SetGetButton() => getButton.Interactable = true;

    public void SetNoButton() => noButton.Interactable = true;

    public void SetHintButton() => hintButton.Interactable = true;
}

/// <summary>Knows whether the pointer is over its node or anything below it.</summary>
public sealed class HintEvent : Component, IHoverHandler
{
    public bool IsEnterHint { get; private set; }

    public void OnEnter() => IsEnterHint = true;

    public void OnExit() => IsEnterHint = false;
}
