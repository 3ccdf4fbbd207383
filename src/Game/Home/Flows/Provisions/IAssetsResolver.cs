namespace Vantrel.Game.Home.Flows.Provisions;

public interface IAssetsResolver
{
    /// <summary>Loads inside the call, and throws for an unknown address.</summary>
    IAsset<T> Resolve<T>(string uri) where T : class;
}
