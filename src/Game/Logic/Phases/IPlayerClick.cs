namespace Vantrel.Game.Logic.Phases;

/// <summary>The player has clicked beside the interface.</summary>
public interface IPlayerClick : ILogic
{
    void ClickActionOnPerformed();
}
