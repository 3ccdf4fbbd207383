using R3;

namespace Vantrel.Game.Model.Inventory;

/// <summary>The button of a function that takes time, and is disabled meanwhile.</summary>
public sealed class AsyncProps(Observable<bool> canExecute, IReadOnlyList<Observable<int>> countStreams)
    : NormalProps(canExecute, countStreams);
