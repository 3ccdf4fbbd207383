namespace Vantrel.Game.Model.Entities.Roles;

public interface IReturnable
{
    /// <summary>Flies from the slot bar to a point above the box, <paramref name="endValueZ"/> further up the screen.</summary>
    void OnReturn(Node objectContainer, float endValueZ);
}
