namespace Vantrel.Game.Boosters.Opening;

/// <summary>Brings the environment of a booster into the scene, and takes it out again.</summary>
public interface IAssetLoader
{
    Task<Node?> InstantiateAsync();

    void ReleaseInstance(Node instance);
}
