using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Levels;

/// <summary>The build area above the box, from which the items fall.</summary>
public interface IStage : IResettable
{
    /// <summary>Shows an item at a free place, turned and spinning at random.</summary>
    void Debut(Entity entity);

    /// <summary>Moves the spotlight to the item under the held pointer; null takes it away.</summary>
    void Spotlight(IFocusable? focusable);

    /// <summary>Throws an item from the slot bar back into the box.</summary>
    void AppearAgain(Entity entity);

    void SetAreaSize(int width, int length);
    Node GetObjectContainer();
}
