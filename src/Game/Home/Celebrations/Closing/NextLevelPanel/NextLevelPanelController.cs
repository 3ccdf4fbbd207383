using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

/// <summary>Opens the start screen of the player's next level.</summary>
public sealed class NextLevelPanelController : Component
{
    public const string Route = "/Progress/SelectBoosters";

    public void PushNextLevelPanel() =>
        Router.Current.Push((Route, Router.CreateQuery(("NextLevel", ReactStore.Store.Instance.Player.MainLevel.Value))));
}
