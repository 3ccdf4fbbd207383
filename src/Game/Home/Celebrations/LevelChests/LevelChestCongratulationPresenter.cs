using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public interface ILevelChestCongratulationPresenter
{
    void OnCongratulation(CongratulationChestResponse response);

    void Close();
}

public sealed class LevelChestCongratulationPresenter(ILevelChestCongratulationLoader loader, LevelChestCongratulationPresentation presentation)
    : ILevelChestCongratulationPresenter
{
    public void OnCongratulation(CongratulationChestResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.Show(response);
    }

    public void Close() => loader.UnloadAfterStop();
}

public sealed class LevelChestCongratulationPresentation : FillPresentation<LevelChestCongratulationPresentation>;

public sealed class LevelChestCongratulationView : FillView<LevelChestCongratulationPresentation>;
