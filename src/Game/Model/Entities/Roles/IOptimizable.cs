/*
 * Lets a caller switch an item's model size optimisation on or off.
 */
namespace Vantrel.Game.Model.Entities.Roles;

public interface IOptimizable
{
    void SetModelSizeOptimize(bool isSizeOptimize);
}
