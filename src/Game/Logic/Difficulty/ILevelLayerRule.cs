namespace Vantrel.Game.Logic.Difficulty;

/// <summary>Watches how the player does, and names the difficulty layer that suits them.</summary>
public interface ILevelLayerRule
{
    /// <summary>Whether the layer is to be decided when this level is reached.</summary>
    bool IsCheckLevel(int levelId);

    IDisposable Register(Broker broker);

    /// <summary>Null leaves the layer as it is.</summary>
    string? CalculateLayer();
}
