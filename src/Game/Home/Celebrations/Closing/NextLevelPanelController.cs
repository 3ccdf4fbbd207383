using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Home.Celebrations.Closing;

/// <summary>Opens the start screen of the player's next level.</summary>
public sealed class NextLevelPanelController : Component
{
    public const string Route = "/Progress/SelectBoosters";

    public void PushNextLevelPanel() => Router.Current.Push((Route, Router.CreateQuery(("NextLevel", ReactStore.Store.Instance.Player.MainLevel.Value))));
}

/// <summary>Opens the same screen at once, without naming a level.</summary>
public sealed class NextLevelRouter : INextLevelPanelPresenter
{
    public void Show() => Router.Current.Push(NextLevelPanelController.Route);
}
