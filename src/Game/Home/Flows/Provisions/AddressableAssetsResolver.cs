/*
 * Makes an asset whose constructor loads it, so the instance is ready on return.
 */
namespace Vantrel.Game.Home.Flows.Provisions;

public sealed class AddressableAssetsResolver : IAssetsResolver
{
    public IAsset<T> Resolve<T>(string uri) where T : class => new AddressableAsset<T>(uri);
}
