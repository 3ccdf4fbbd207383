using Vantrel.Game.Core.Routing;
using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.Routers;

/// <summary>A logic that owns some routes of its scene, and adds them when it is made.</summary>
public abstract class RouterLogic(IRouter router) : IRegister
{
    public bool Enable { get; set; } = true;

    public IRouter Router { get; } = router;

    public abstract IDisposable OnRegister();
}
