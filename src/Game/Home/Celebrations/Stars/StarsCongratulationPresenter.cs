using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Stars;

public interface IStarsCongratulationPresenter
{
    void OnCongratulation(CongratulationChestResponse response);

    void Close();
}

public sealed class StarsCongratulationPresenter(IStarsCongratulationLoader loader, StarsCongratulationPresentation presentation) : IStarsCongratulationPresenter
{
    public void OnCongratulation(CongratulationChestResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.Show(response);
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class StarsCongratulationPresentation : FillPresentation<StarsCongratulationPresentation>;

public sealed class StarsCongratulationView : FillView<StarsCongratulationPresentation>;
