using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Levels;

/// <summary>The build area above the box, from which the items fall.</summary>
public interface IStage : IResettable
{
    /// <summary>True while an item is neither in the slot bar nor back in the box, as during the broom's sweep.</summary>
    ReadOnlyValue<bool> ExpectsItems { get; }

    /// <summary>Shows an item at a free place, turned and spinning at random.</summary>
    void Debut(Entity entity);

    /// <summary>Moves the spotlight to the item under the held pointer; null takes it away.</summary>
    void Spotlight(IFocusable? focusable);

    /// <summary>Notes an item that has left the slot bar, and will be thrown back only later.</summary>
    void Expect(Entity entity);

    /// <summary>Throws an item from the slot bar back into the box.</summary>
    void AppearAgain(Entity entity);

    void SetAreaSize(int width, int length);
    Node GetObjectContainer();
}
