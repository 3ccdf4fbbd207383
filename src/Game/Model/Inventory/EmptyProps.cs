using R3;

namespace Vantrel.Game.Model.Inventory;

/// <summary>The button of a booster before a level: always enabled, and bound to nothing.</summary>
public sealed class EmptyProps(IReadOnlyList<Observable<int>> countStreams) : Props(countStreams);
