/*
 * Passes the interactor's calls on to the Presenter of its base class, so PackProgressController
 * can hand over this object as the presenter.
 */
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.PackProgress;

public sealed class PackProgressPresenterProxy : PresenterProxy<IPackProgressPresenter>, IPackProgressPresenter
{
    public void UpdateProgress(PackProgressResponse response) => Presenter.UpdateProgress(response);

    public void UpdateNextLevel(int level) => Presenter.UpdateNextLevel(level);
}
