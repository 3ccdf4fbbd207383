/*
 * Plays either chest by loading the shared scene if needed and then raising that chest's flag.
 * Playing both asks for the load twice, but it happens once.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public sealed class NewChestCongratulationPresenter(INewChestCongratulationLoader loader, NewChestCongratulationPresentation presentation)
    : INewChestCongratulationPresenter
{
    public void PlayStarsChest() => Play(presentation.StarsChest);

    public void PlayLevelChest() => Play(presentation.LevelChest);

    private void Play(Value<bool> chest)
    {
        loader.LoadIfNotLoaded();
        chest.Value = true;
    }

    public void Close() => loader.UnloadAfterStop();
}
