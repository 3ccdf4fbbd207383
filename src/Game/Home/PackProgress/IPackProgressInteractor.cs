/*
 * Computes the pack bar's state for the presenter that LoadInitialData receives, so that call
 * comes first.
 */
namespace Vantrel.Game.Home.PackProgress;

public interface IPackProgressInteractor
{
    void LoadInitialData(IPackProgressPresenter presenter);

    void UpdateProgress();
}
