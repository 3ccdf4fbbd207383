namespace Vantrel.Game.Model.Entities;

// What can be done with an item, role by role, in the order of its way from the box to the merge or back.

public interface IIdentifiable
{
    /// <summary>For an item its kind, for a level its number.</summary>
    int Identifier { get; }
}

public static class Kinds
{
    /// <summary>Groups items by kind. Kinds come in the order of their first item, items in their own order.</summary>
    public static IEnumerable<IGrouping<int, T>> ByKind<T>(this IEnumerable<T> items) where T : IIdentifiable =>
        items.GroupBy(item => item.Identifier);

    /// <summary>The items of the most frequent kind; of two that tie, the one that comes first.</summary>
    public static T[] LargestKind<T>(this IEnumerable<T> items) where T : IIdentifiable =>
        items.ByKind().MaxBy(kind => kind.Count())?.ToArray() ?? [];
}

public interface IClickable
{
    void OnClick();
}

/// <summary>An item that stands out while the pointer is held on it.</summary>
public interface IFocusable
{
    void OnFocus(bool hasFocus);

    /// <summary>Sets the scale that the item takes when it next loses the focus or returns to the box.</summary>
    void SetDefaultScale(float scale);
}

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

public interface IRotatable
{
    /// <summary>The phase of the current spin, in seconds.</summary>
    float RotateDuration { get; }

    /// <summary>An endless spin of the node (or the item itself), paused at the given phase for the caller to play.</summary>
    Tween OnRotate(Node? transform, float duration, float gotoPosition);
}

public interface IMatchable : IIdentifiable
{
    bool IsMatchable { get; }

    /// <summary>Flies to the merge point, and vanishes there.</summary>
    Tween OnMatch(Vector3 position, float duration, int index, int count);
}

public interface IReturnable
{
    /// <summary>Flies from the slot bar to a point above the box, <paramref name="endValueZ"/> further up the screen.</summary>
    void OnReturn(Node objectContainer, float endValueZ);
}

/// <summary>An item that a skill or booster may take straight off the board.</summary>
public interface IRemovable : IIdentifiable
{
    bool IsRemovable { get; }

    /// <summary>Holds the item still and out of play. Making it vanish is the caller's part.</summary>
    void OnRemove();
}

public interface IOptimizable
{
    void SetModelSizeOptimize(bool isSizeOptimize);
}

public interface IMagicEntity
{
    string MagicName { get; }
}
