/*
 * Connects the scene's scriptable events to the pack opening's interactor while the controller is
 * enabled. Both tap handlers log and forward without checking the order of taps, which is left to
 * the interactor. Hiding the icon takes another path: it waits for a PackOpenShow message from the
 * broker, so it is not tied to either tap.
 */
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Packs;

/// <summary>The pack has left its place on the home screen.</summary>
public sealed record PackOpenShow : UIMessage<PackOpenShow>
{
    public static PackOpenShow CreateInstance() => new();
}

/// <summary>Passes on the taps of the pack's opening, and takes the pack's icon off the home screen meanwhile.</summary>
public sealed class PackOpenCongratulationController
    : SingleScopeEffectController<IPackOpenCongratulationInteractor>, ICongratulationController
{
    public required ScriptableEvent TapToOpenEvent { get; init; }

    public required ScriptableEvent TapToContinueEvent { get; init; }

    protected override void OnEnable()
    {
        base.OnEnable();
        TapToOpenEvent.RaiseEvent += OnTapToOpen;
        TapToContinueEvent.RaiseEvent += OnTapToContinue;
    }

    protected override IDisposable SubscribeOpenShow() => Broker.Default.Subscribe<PackOpenShow>(_ => HideIcon());

    public void Congratulate() => Requester.Congratulate();

    private void OnTapToOpen(object? sender, EventArgs arguments)
    {
        Log.Info("TapToOpen");
        Requester.TapToOpen();
    }

    private void OnTapToContinue(object? sender, EventArgs arguments)
    {
        Log.Info("TapToContinue");
        Requester.TapToContinue();
    }

    protected override void OnComplete() => Requester.Complete();

    protected override void OnDisable()
    {
        base.OnDisable();
        // Mirrors OnEnable. Without the removal, a disabled controller would still forward taps,
        // and enabling it again would forward each one twice.
        TapToOpenEvent.RaiseEvent -= OnTapToOpen;
        TapToContinueEvent.RaiseEvent -= OnTapToContinue;
    }
}
