/*
 * Carries a pack's opening from the presenter's calls to the timelines on screen. The presenter
 * sets one value per stage in the presentation, and the view answers each with its own animation.
 * The loader brings in the template and, if the provider named one, a scene, and lets go of both
 * on unloading. The order of show, open and collect is kept by the interactor that calls the
 * presenter, not by the presenter or the view.
 */
using R3;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>
/// What is seen of a pack's opening. The template loads together with the scene that holds the pack's models, and plays three
/// timelines; a tap skips the rest of the running one and starts the next.
/// </summary>
public interface IPackOpenCongratulationPresenter
{
    void OnCongratulation();

    void OnTapToOpen();

    void OnTapToContinue();

    void Close();
}

public sealed class PackOpenCongratulationPresenter(IPackOpenCongratulationLoader loader, PackOpenCongratulationPresentation presentation)
    : IPackOpenCongratulationPresenter
{
    public void OnCongratulation()
    {
        loader.LoadIfNotLoaded();
        presentation.Show.Value = true;
    }

    public void OnTapToOpen() => presentation.Open.Value = true;

    public void OnTapToContinue() => presentation.Collect.Value = true;

    public void Close()
    {
        loader.UnloadAfterStop();
        // Sent from Close alone, so listeners hear of it once the step is complete, not at the
        // continue tap.
        PackCloseMessage.Instance.Publish();
    }
}

public sealed class PackOpenCongratulationPresentation : IDisposable
{
    public Value<bool> Show { get; } = new();

    public Value<bool> Open { get; } = new();

    public Value<bool> Collect { get; } = new();

    public void Dispose() => Disposable.Dispose(Show, Open, Collect);
}

public sealed class PackOpenCongratulationView : UIView<PackOpenCongratulationPresentation>
{
    /// <summary>Invisible stand-ins that the timelines animate. The models follow their place, scale and alpha.</summary>
    public required Image[] ItemImages { get; init; }

    public required CongratulationAnimation PackShowAnimation { get; init; }

    public required CongratulationAnimation PackOpenAnimation { get; init; }

    public required CongratulationAnimation PackCollectAnimation { get; init; }

    public required Element TapToOpen { get; init; }

    public required Element TapToContinue { get; init; }

    public required Text TapToOpenText { get; init; }

    /// <summary>Decides whether anything in the template is hit by taps.</summary>
    public required Group GraphicRaycaster { get; init; }

    /// <summary>
    /// The continue area follows the Open value both ways, on and off, while the animations start
    /// only through WhenSet. Disposing the result ends all four subscriptions.
    /// </summary>
    protected override IDisposable OnSubscribe(PackOpenCongratulationPresentation presentation) => Disposable.Combine(
        presentation.Show.WhenSet(Show),
        presentation.Open.WhenSet(Open),
        presentation.Open.Subscribe(isOpen => TapToContinue.Enabled = isOpen),
        presentation.Collect.WhenSet(Collect));

    protected override void OnStart()
    {
        // The open area stays off until OnPackOpenShowFinished turns it on, so the pack cannot be
        // tapped through this area before then.
        TapToOpen.Enabled = false;
        TapToOpenText.Alpha = 0;
        foreach (var image in ItemImages)
            image.Enabled = false;
    }

    private void Show() => PackShowAnimation.Play();

    /// <summary>
    /// The controller subscribes to this message and hides the pack's home screen icon when it
    /// arrives.
    /// </summary>
    public void OnPackOpenShow() => PackOpenShow.CreateInstance().Publish(this);

    public void OnPackOpenShowFinished() => TapToOpen.Enabled = true;

    private void Open() => Follow(PackShowAnimation, PackOpenAnimation);

    private void Collect()
    {
        // The collect timeline takes no taps, so both tap areas and the group's tap blocking are
        // switched off as it starts.
        Follow(PackOpenAnimation, PackCollectAnimation);
        TapToContinue.Enabled = TapToOpen.Enabled = GraphicRaycaster.BlocksTaps = false;
    }

    private static void Follow(CongratulationAnimation earlier, CongratulationAnimation next)
    {
        // The earlier timeline is skipped through and stopped before the next plays, so an early
        // tap does not leave two timelines running at once.
        earlier.Skip();
        earlier.Stop();
        next.Play();
    }

    public void TestShow() => Show();

    public void TestOpen() => Open();

    public void TestCollect() => Collect();
}

public sealed class PackOpenCongratulationProvision : BarProvision
{
    /// <summary>
    /// Null means that the template loads without a scene.
    /// </summary>
    public string? SceneReference { get; set; }
}

public sealed class PackOpenCongratulationProvider : BarProvider<PackOpenCongratulationProvision>
{
    public required string SceneReference { get; init; }

    protected override void OnProvide(PackOpenCongratulationProvision provision)
    {
        base.OnProvide(provision);
        // Adds the scene to what the base provides; the loader reads it in OnLoad.
        provision.SceneReference = SceneReference;
    }
}

public interface IPackOpenCongratulationLoader : ICongratulationLoader;

public sealed class PackOpenCongratulationLoader(PackOpenCongratulationProvision provision)
    : CongratulationLoader<PackOpenCongratulationProvision>(provision), IPackOpenCongratulationLoader
{
    private Scene? _scene;

    protected override void OnLoad()
    {
        // If no progress bar was provided, this assignment is simply not carried out.
        Provision.ProgressBar?.Progress = 0;
        if (Provision.SceneReference is { } stage)
            _scene = LoadScene(stage);
        base.OnLoad();
    }

    protected override void Bind(Node instance) =>
        ProvideTimelineBinding(instance.Find("Timeline/Collect"), Provision.TimelineBindingProvider);

    public override void UnloadAfterStop()
    {
        base.UnloadAfterStop();
        ReleaseScene();
    }

    protected override void OnDispose() => ReleaseScene();

    /// <summary>
    /// Runs both on unloading and on disposal. Clearing the field keeps the second call from
    /// unloading the same scene again; that call, like one where no scene was loaded, passes null.
    /// </summary>
    private void ReleaseScene()
    {
        Scenes.Unload(_scene);
        _scene = null;
    }
}
