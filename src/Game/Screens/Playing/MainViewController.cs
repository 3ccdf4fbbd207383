using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Session;

namespace Vantrel.Game.Screens.Playing;

/// <summary>Passes the free uses that a prop's guide gives on to the profile, which the next commit saves.</summary>
public sealed class MainViewController : Controller
{
    protected override IDisposable AddHandler() => Broker.Default.Subscribe<PlayerUI.FreePropsSet>(OnFreePropsSet);

    private static void OnFreePropsSet(PlayerUI.FreePropsSet message) =>
        Director.Instance.Store.Player.SetItemFreeCount(message.PropsName, message.Count);
}
