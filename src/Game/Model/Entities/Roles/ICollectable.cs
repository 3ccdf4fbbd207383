namespace Vantrel.Game.Model.Entities.Roles;

/// <summary>An item that can fly into the slot bar, where it hangs on a holder node.</summary>
public interface ICollectable : IIdentifiable
{
    bool IsCollectable { get; }
    Vector3 CollectScale { get; }

    /// <summary>The item's angles in the bar, in degrees.</summary>
    Vector3 CollectRotation { get; }

    /// <summary>Where the item rests within its holder.</summary>
    Vector3 CenterOffset { get; }

    /// <summary>The seconds for which the flight into the bar has run.</summary>
    float CollectDuration { get; }

    /// <summary>Flies to a position within the holder, under which the caller has already put the item.</summary>
    Tween OnCollect(Vector3 position, float duration);

    /// <summary>Slides the holder to a world position.</summary>
    void Move(Vector3 position, float duration);
}
