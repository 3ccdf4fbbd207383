/*
 * Hands out a loaded instance, which the holder gives back by disposing.
 */
namespace Vantrel.Game.Home.Flows.Provisions;

public interface IAsset<out T> : IDisposable
{
    T Instance { get; }
}
