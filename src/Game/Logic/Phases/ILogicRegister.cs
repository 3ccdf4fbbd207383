namespace Vantrel.Game.Logic.Phases;

/// <summary>Takes logics in the order in which they are to run. Registrations can be chained, and null is passed over.</summary>
public interface ILogicRegister
{
    ILogicRegister RegisterLogic(ILogic? logic);
}
