using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Functions;

/// <summary>The revive after a full slot bar: throws all its items back into the box, the last one first.</summary>
public sealed class CleanOfBox(
    Observable<IReadOnlyCollection<ICollectable>> contents, Func<ICollectable?> takeLast, Action<Entity> appearAgain)
    : Function(contents.Select(items => items.Count > 0))
{
    protected override void Run()
    {
        while (takeLast() is { } item)
            if (item is Entity entity)
                appearAgain(entity);
    }

    protected override void OnDispose() => Logger.Log("CleanOfBox OnDispose");
}

/// <summary>The revive after a time-out.</summary>
public sealed class IncreaseTime(Action increaseTime) : Function
{
    protected override void Run() => increaseTime();

    protected override void OnDispose() => Logger.Log("IncreaseTime OnDispose");
}
