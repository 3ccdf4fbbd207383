namespace Vantrel.Game.Model.Commands;

/// <summary>A condition that is evaluated when it is asked.</summary>
public interface ICondition
{
    bool Statement();
}
