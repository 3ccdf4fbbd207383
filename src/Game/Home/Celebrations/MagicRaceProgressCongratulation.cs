/*
 * Celebrates race progress for a player who has joined a race, except on the wizard hat's visit.
 * The interactor sets the tip and starts the celebration through the presenter, which loads the
 * scene and raises a flag in the presentation. The view subscribes to that presentation, writing
 * the tip to its text and playing the animation when the flag is set. Completion closes the
 * presenter, and the loader lingers for three seconds.
 */
using R3;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>The level just won counts for the race: a "+1" flies to the race's place on the home screen.</summary>
public sealed class MagicRaceProgressCongratulationController : CongratulationController<IMagicRaceProgressCongratulationInteractor>;

public interface IMagicRaceProgressCongratulationInteractor : ICongratulationInteractor;

public sealed class MagicRaceProgressCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IMagicRaceCongratulationGateway gateway, IMagicRaceProgressCongratulationPresenter presenter)
    : AutomaticCongratulationInteractor(queues), IMagicRaceProgressCongratulationInteractor
{
    protected override bool NeedCongratulations() => !gateway.NeedMakeWayForMagicHat() && gateway.GetCurrentMagicRace().IsJoined;

    protected override int GetPlanPriority() => StepPriority.RaceProgress;

    /// <summary>
    /// True once the joined race is over, because the player completed it, the time ran out or the
    /// rank is out. Asking also updates the conductor's time.
    /// </summary>
    protected override bool NeedAwait() => gateway.GetCurrentMagicRace().IsFinished;

    protected override void OnPlanExecute()
    {
        // The tip goes first, so that the text is in place before the animation starts.
        presenter.SetAddProgress(1);
        presenter.Congratulate();
    }

    protected override void OnPlanComplete() => presenter.Close();
}

public interface IMagicRaceProgressCongratulationPresenter
{
    void SetAddProgress(int levels);

    void Congratulate();

    void Close();
}

public sealed class MagicRaceProgressCongratulationPresenter(
    IMagicRaceProgressCongratulationLoader loader, MagicRaceProgressCongratulationPresentation presentation)
    : IMagicRaceProgressCongratulationPresenter
{
    /// <summary>
    /// The sign is part of the text, so 1 becomes "+1".
    /// </summary>
    public void SetAddProgress(int levels) => presentation.Tip.Value = $"+{levels}";

    public void Congratulate()
    {
        loader.LoadIfNotLoaded();
        // The view answers this flag by playing its animation. Nothing in this presenter lowers it
        // again.
        presentation.IsPlaying.Value = true;
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class MagicRaceProgressCongratulationPresentation : IDisposable
{
    public Value<string> Tip { get; } = new("");

    public Value<bool> IsPlaying { get; } = new();

    public void Dispose() => Disposable.Dispose(Tip, IsPlaying);
}

public sealed class MagicRaceProgressCongratulationView : UIView<MagicRaceProgressCongratulationPresentation>
{
    public required Text TipText { get; init; }

    public required CongratulationAnimation ProgressAnimation { get; init; }

    /// <summary>
    /// Both subscriptions share one handle, so disposing it ends them together.
    /// </summary>
    protected override IDisposable OnSubscribe(MagicRaceProgressCongratulationPresentation presentation) =>
        Disposable.Combine(presentation.Tip.SubscribeToText(TipText), presentation.IsPlaying.WhenSet(ProgressAnimation.Play));

    /// <summary>
    /// Plays the animation directly and leaves IsPlaying as it was.
    /// </summary>
    public void Test() => ProgressAnimation.Play();
}

public sealed class MagicRaceProgressCongratulationProvision : CongratulationProvisionBase;

public sealed class MagicRaceProgressCongratulationProvider : CongratulationProvider<MagicRaceProgressCongratulationProvision>;

public interface IMagicRaceProgressCongratulationLoader : ICongratulationLoader;

public sealed class MagicRaceProgressCongratulationLoader(MagicRaceProgressCongratulationProvision provision)
    : CongratulationLoader<MagicRaceProgressCongratulationProvision>(provision, lingerSeconds: 3), IMagicRaceProgressCongratulationLoader
{
    /// <summary>
    /// One timeline is bound on the loaded instance itself, so no child node is looked up.
    /// </summary>
    protected override void Bind(Node instance) => ProvideTimelineBinding(instance, Provision.TimelineBindingProvider);
}
