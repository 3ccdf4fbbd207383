using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>Where a chest stood before a level, and what the level added.</summary>
public sealed record CongratulationChestResponse(
    int UnlockRequired, int PreviousChestCount, int ChestCount, int PreviousProgressValue, int AddProgressValue, int ShowAddCount)
{
    /// <summary>For a chest that already holds what was added.</summary>
    public static CongratulationChestResponse Of(Chest chest, int added, int shown) => new(
        chest.UnlockRequired,
        PreviousChestCount: chest.Count - chest.CalculateNewChestCountByReduceProgress(added),
        ChestCount: chest.Count,
        PreviousProgressValue: chest.CalculateOverflowValueByReduceProgress(added),
        AddProgressValue: added,
        ShowAddCount: shown);
}

/// <summary>What a gain shows on a ring: a tip such as "+3", and the stretch of the ring that it fills.</summary>
public abstract class FillPresentation<T> : ObservablePresentation<T> where T : FillPresentation<T>
{
    public string Tip { get; private set; } = "";

    public float StartProgress { get; private set; }

    public float EndProgress { get; private set; }

    public int StartCount { get; private set; }

    public int EndCount { get; private set; }

    protected sealed override T Presentation => (T)this;

    public void Show(CongratulationChestResponse response)
    {
        StartCount = response.PreviousChestCount;
        EndCount = response.ChestCount;
        Show(response.ShowAddCount, response.PreviousProgressValue, response.AddProgressValue, response.UnlockRequired);
    }

    /// <summary>The fill stops at a full ring, however much came.</summary>
    public void Show(int tip, int previous, int added, int required)
    {
        Tip = $"+{tip}";
        StartProgress = (float)previous / required;
        EndProgress = Numbers.Clamp01((float)(previous + added) / required);
        Update();
    }
}

/// <summary>Writes the tip and plays the timeline that fills the ring.</summary>
public abstract class FillView<T> : ObserverView<T> where T : FillPresentation<T>, new()
{
    public required ChestAnimation CongratulationAnimation { get; init; }

    public required Text TipText { get; init; }

    protected override void OnPresentationNext(T presentation)
    {
        TipText.Value = presentation.Tip;
        CongratulationAnimation.StartProgress = presentation.StartProgress;
        CongratulationAnimation.EndProgress = presentation.EndProgress;
        CongratulationAnimation.StartCount = presentation.StartCount;
        CongratulationAnimation.EndCount = presentation.EndCount;
        CongratulationAnimation.Play();
    }

    /// <summary>Plays with empty values, to preview the animation.</summary>
    public void Test() => OnPresentationNext(new T());
}

/// <summary>Loads the template of a step that fills a chest's ring.</summary>
public abstract class ChestFillLoader<T>(T provision, float lingerSeconds) : CongratulationLoader<T>(provision, lingerSeconds)
    where T : CongratulationProvisionBase
{
    protected override void Bind(Node instance)
    {
        ProvideTimelineBinding(instance, Provision.TimelineBindingProvider);
        ProvideTimelineBinding(instance.Find("NewProgressTimeline"), Provision.TimelineBindingProvider);
    }
}
