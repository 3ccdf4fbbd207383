using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Filling;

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
