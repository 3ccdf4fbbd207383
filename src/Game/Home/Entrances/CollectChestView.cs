/*
 * Turns a chest response into what the home entrance draws. The presenter writes the presentation
 * and then calls its Update, and the view copies the count and progress into its widgets. The
 * proxy forwards both calls to the presenter it holds. Presenter and presentation are registered
 * as scoped, so within one scope the presenter writes to the same instance that other consumers
 * receive.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entrances;

/// <summary>
/// What a chest's entrance shows: the progress toward the next chest, or a full ring while one is ready. Chests open in the
/// celebrations, so the entrance never offers a claim.
/// </summary>
public interface ICollectChestPresenter
{
    void Show(ChestResponse response);

    void UpdateDisplay(ChestResponse response);
}

public sealed class CollectChestPresenter(CollectChestPresentation presentation) : ICollectChestPresenter
{
    public void Show(ChestResponse response) => UpdateDisplay(response);

    public void UpdateDisplay(ChestResponse response)
    {
        // Set before Progress, which depends on it: 2 ready with progress 0.3 gives a full ring of
        // 1, while 0 ready gives 0.3.
        presentation.IsReady = response.Count > 0;
        presentation.Count = $"{response.Count}";
        presentation.Progress = presentation.IsReady ? 1 : response.Progress;
        // The setters notify nobody, so this call comes last, once all three values are in place.
        presentation.Update();
    }
}

public sealed class CollectChestPresenterProxy : PresenterProxy<ICollectChestPresenter>, ICollectChestPresenter
{
    public void Show(ChestResponse response) => Presenter.Show(response);

    public void UpdateDisplay(ChestResponse response) => Presenter.UpdateDisplay(response);
}

public sealed class CollectChestPresentation : ObservablePresentation<CollectChestPresentation>
{
    public string Count { get; set; } = "";

    public float Progress { get; set; }

    public bool IsReady { get; set; }

    public bool ShowCount => IsReady;

    public bool ShowClaim => IsReady;

    public bool ShowTitle => !IsReady;

    public bool EnableIdle => IsReady;

    protected override CollectChestPresentation Presentation => this;
}

public sealed class CollectChestView : ObserverView<CollectChestPresentation>
{
    public required ProgressBar ProgressBar { get; init; }

    public required Text CountText { get; init; }

    public required Node Title { get; init; }

    public required Node ClaimButton { get; init; }

    public required Node CornerMark { get; init; }

    public required StatePlayer StateAnimator { get; init; }

    protected override void OnPresentationNext(CollectChestPresentation presentation)
    {
        CountText.Value = presentation.Count;
        ProgressBar.Progress = presentation.Progress;
        // These states are fixed and don't depend on IsReady, so a ready chest differs only in its
        // count text and full ring.
        Title.SetActive(true);
        ClaimButton.SetActive(false);
        CornerMark.SetActive(false);
        StateAnimator.SetBool("Idle", false);
    }
}

public static class HomeEntranceExtensions
{
    /// <summary>
    /// CollectChestInteractor also takes three gateways, which this method doesn't register, so the
    /// scope has to get them from other registrations.
    /// </summary>
    public static IDependencyCollection AddHomeEntrance(this IDependencyCollection collection) => collection
        .AddScoped<ICollectChestInteractor, CollectChestInteractor>()
        .AddScoped<ICollectChestPresenter, CollectChestPresenter>()
        .AddScoped<CollectChestPresentation>();
}
