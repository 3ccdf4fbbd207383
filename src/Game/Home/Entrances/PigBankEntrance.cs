using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Entrances;

/// <summary>The pig on the home screen: a ring that shows how full it is, and a label once it can be broken.</summary>
public sealed class PigBankEntrance : ScopedComponent
{
    /// <summary>The seconds that a change over the whole ring takes.</summary>
    private const float MaxDuration = 0.4f;

    private readonly SerialSlot _updates = new();

    /// <summary>The ring's fill amounts for an empty and a full jar. What lies outside them is hidden by the plate.</summary>
    public static Vector2 FillRange => new(0.127f, 0.873f);

    /// <summary>The pig. Its first child plays the press animation at a tap.</summary>
    public required Node PigBank { get; set; }

    public required Image ProgressImage { get; set; }

    /// <summary>Runs while the jar can be broken.</summary>
    public required StatePlayer FullAnimator { get; set; }

    /// <summary>The text of the break label; its parent is the label.</summary>
    public required Text BreakButton { get; set; }

    /// <summary>Shown in the label's place.</summary>
    public required Node PiggyBankText { get; set; }

    private static PigBankManager Jar => PigBankManager.Default;

    /// <summary>Fills the ring without the last level's gain if a celebration is still going to add that.</summary>
    protected override void OnCreate()
    {
        var isGainToCome = Resolve<ICongratulationsGateway>().IsUncelebratedWin(Resolve<IGameRecordGateway>().GetLastGameRecord());
        ProgressImage.FillAmount = FillOf(Math.Max(0, Jar.Progress - (isGainToCome ? Jar.IncrementAmount : 0)));
    }

    private static float FillOf(int points) => float.Lerp(FillRange.X, FillRange.Y, (float)points / PigBankManager.FullAmount);

    protected override void OnEnable()
    {
        PigBank.SetActive(Jar.IsUnlocked);
        ShowLabel();
        _updates.Current = Broker.Default.Subscribe<PigBankUpdateMessage>(_ => OnJarChanged());
    }

    private void OnJarChanged()
    {
        ShowLabel();
        var fill = FillOf(Jar.Progress);
        Tweens.Kill(ProgressImage);
        ProgressImage.FillTo(fill, Math.Abs(fill - ProgressImage.FillAmount) * MaxDuration);
    }

    private void ShowLabel()
    {
        FullAnimator.Enabled = Jar.Breakable;
        FullAnimator.Node.LocalAngles = Vector3.Zero;
        BreakButton.Value = Jar.IsFull ? "Break now" : "Breakable";
        BreakButton.Node.Parent!.SetActive(Jar.Breakable);
        PiggyBankText.SetActive(!Jar.Breakable);
    }

    [Audio("Boo")]
    public void OpenPiggyBank() => Aspect.Run(this, () =>
    {
        Animations.DoButtonClicked(PigBank.Child(0));
        if (Jar.IsFull)
            Jar.IncrementManuallyClickCount();
        Router.Current.Push("/PigBankDialog");
    });

    protected override void OnDisable()
    {
        _updates.Clear();
        Tweens.Kill(ProgressImage);
    }
}
