namespace Vantrel.Game.Home.Flows;

/// <summary>Lets nodes of the scene call a presenter of their scope.</summary>
public abstract class PresenterProxy<T> : ScopedComponent where T : class
{
    /// <summary>Resolved at first use and kept.</summary>
    protected T Presenter => field ??= GetPresenter();

    protected T GetPresenter() => Resolve<T>();
}
