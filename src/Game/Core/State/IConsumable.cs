namespace Vantrel.Game.Core.State;

public interface IConsumable
{
    /// <summary>Takes the amount and returns true, or changes nothing when there is too little.</summary>
    bool Consume(int count);
}
