namespace Vantrel.Game.Model.Levels;

public interface IPairMatchTimeLimit
{
    /// <summary>The seconds granted for one more group.</summary>
    float PairMatchTime { get; }
}
