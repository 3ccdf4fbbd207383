/*
 * Runs the stopwatch booster, which adds 60 seconds to the level's countdown and plays a show of
 * that gain. CreateFunctionManager copies the time left into a shared variable, and the function
 * manager it returns later adds the seconds to the countdown itself. Midway through the show the
 * animation publishes GameUI.Stopwatch; the timer on the stopwatch's face receives it, adds the
 * same seconds to the time it reads through its reference, and publishes the sum as
 * GameUI.Countdown while its digits run up.
 */
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Opening;

/// <summary>The stopwatch puts a minute more on the level's countdown.</summary>
public sealed class StopwatchLogic(StopwatchSettings settings, IServiceProvider serviceProvider) : BoosterLogic(serviceProvider)
{
    /// <summary>
    /// The countdown check also protects CreateFunctionManager, which takes the component as
    /// non-null.
    /// </summary>
    protected override bool IsUsage(IGame game, BoosterUsage usage) =>
        usage.Items.Contains(ItemNames.Stopwatch) && game.GetComponent<ICountdown>() is not null;

    protected override IFunctionManager CreateFunctionManager(IGame game)
    {
        var countdown = game.GetComponent<ICountdown>()!;
        // Copied before Execute adds the seconds, because the face adds them to this value itself:
        // with 90 seconds left it runs from 90 to 150. A copy taken after Execute would send it to
        // 210.
        settings.GameCountdownVariable.Value = countdown.Time.Value;
        return new StopwatchFunctionManager(countdown);
    }

    protected override IAssetLoader CreateAssetLoader(BoosterUsage usage) =>
        UseFrameTimeAnnotation(new AssetLoader(settings.EnvironmentReference), PageStage.ExtraTime);

    protected override IAnimationBuilder CreateAnimationBuilder(IGame game, BoosterUsage usage, Node root) =>
        new StopwatchAnimationBuilder
        {
            StopwatchTransform = root.Require<StopwatchEnvironment>().Stopwatch,
            MaskController = root.Require<MaskController>(),
        };
}

/// <summary>Adds the stopwatch's seconds to a countdown.</summary>
public sealed class StopwatchFunctionManager(ICountdown countdown) : IFunctionManager
{
    public const int ExtraTime = 60;

    public void Execute() => countdown.AddExtraTime(ExtraTime);

    public void Dispose()
    {
    }
}

/// <summary>The root of the stopwatch's show.</summary>
public sealed class StopwatchEnvironment : Component
{
    /// <summary>Hidden until the show starts.</summary>
    public required Node Stopwatch { get; set; }
}

/// <summary>The stopwatch appears over a dimmed screen. As its button is pressed, the interface is told of the extra seconds.</summary>
public sealed class StopwatchAnimationBuilder : IAnimationBuilder
{
    public const float PressTime = 1.083f;

    private const float MaskDuration = 0.5f;
    private const float BrightenTime = 1.533f;

    public required Node StopwatchTransform { get; init; }

    public required MaskController MaskController { get; init; }

    public Tween Build() => DoStopwatch();

    /// <summary>
    /// Inserted steps are placed in seconds from the start: the screen dims from 0 to 0.5, the
    /// message goes out at 1.083, and brightening runs from 1.533 to 2.033. The digits' 0.4 seconds
    /// end at about 1.483, just before brightening, so a later press or a longer scroll would run
    /// into it.
    /// </summary>
    private Sequence DoStopwatch() => Tweens.Sequence()
        .Link(StopwatchTransform)
        .WhenStarted(() => StopwatchTransform.SetActive(true))
        .Append(MaskController.ShowMask(MaskDuration))
        .InsertCallback(PressTime, SendUIMessage)
        .Insert(BrightenTime, MaskController.HideMask(MaskDuration))
        .WhenCompleted(() => StopwatchTransform.SetActive(false));

    /// <summary>
    /// Sends the same constant that Execute adds, so the shown gain and the real one cannot drift
    /// apart.
    /// </summary>
    private static void SendUIMessage() => new GameUI.Stopwatch(StopwatchFunctionManager.ExtraTime).Publish();
}

/// <summary>The digits on the stopwatch's face, which run up to the new time.</summary>
public sealed class StopwatchGameTimer : Component
{
    public const float ScrollDuration = 0.4f;

    public required Text CountdownText { get; set; }
    public required IntReference GameCountdownReference { get; set; }

    /// <summary>
    /// Minutes are not wrapped into hours: 125 gives "02:05" and 3600 gives "60:00".
    /// </summary>
    public static string FormatTime(int time) => $"{time / 60:00}:{time % 60:00}";

    protected override void OnCreate() => ReceiveStopwatch();

    private void ReceiveStopwatch() => Broker.Default.Subscribe<GameUI.Stopwatch>(OnStopwatchNext).AddTo(this);

    protected override void OnStart() => SetCountdownText(GameCountdownReference.Value);

    private void OnStopwatchNext(GameUI.Stopwatch stopwatch)
    {
        var current = GameCountdownReference.Value;
        Sounder.Play("Swish");
        // Carries the new total and not the gain, so a receiver must not add the seconds again.
        new GameUI.Countdown(current + stopwatch.ExtraTime).Publish();
        DoTimeScrolling(current, current + stopwatch.ExtraTime);
    }

    /// <summary>
    /// The digits are rewritten with each whole second the tween passes through, and the link ties
    /// the tween to the node's lifetime.
    /// </summary>
    private void DoTimeScrolling(int currentTime, int targetTime) =>
        Tweens.To(currentTime, targetTime, ScrollDuration, SetCountdownText).Link(Node);

    private void SetCountdownText(int time) => CountdownText.Value = FormatTime(time);
}

/// <summary>The environment of the stopwatch, and the variable that tells its face the level's time.</summary>
public sealed class StopwatchSettings : SettingsAsset
{
    public required string EnvironmentReference { get; set; }
    public required IntVariable GameCountdownVariable { get; set; }
}

/// <summary>Chooses between two stopwatches by a switch.</summary>
public sealed class StopwatchLoading : SettingsAsset
{
    public required StopwatchSettings StopwatchControl { get; set; }
    public required StopwatchSettings StopwatchVariant { get; set; }
    public required BoolReactiveChannel ReactiveChannel { get; set; }

    /// <summary>
    /// The switch is read at each access, so a caller that needs one consistent choice should keep
    /// the result.
    /// </summary>
    public StopwatchSettings StopwatchSettings => ReactiveChannel.Value ? StopwatchVariant : StopwatchControl;
}
