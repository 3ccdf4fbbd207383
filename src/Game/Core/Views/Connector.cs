using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Core.Views;

public interface IConnector
{
    /// <summary>Makes the connector's router the current one.</summary>
    void RegisterRouter();
}

/// <summary>The composition root of a scene. Its builder makes it first, so that its router exists when anything else starts.</summary>
public abstract class Connector : Component, IConnector
{
    public IRouter Router { get; protected set; } = null!;

    protected override void OnCreate()
    {
        Init();
        RegisterRouter();
    }

    /// <summary>Builds the scene's services and sets <see cref="Router"/>.</summary>
    protected abstract void Init();

    public void RegisterRouter() => Routing.Router.Current = Router;
}
