using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Model.Inventory;

/// <summary>The button of an item that the player owns. Its subscribers hear every press, also one without an item to use.</summary>
public interface IProps : IReactiveCommand, IDisposable
{
    string Name { get; }
    ReadOnlyValue<int> Count { get; }
    ReadOnlyValue<int> FreeCount { get; }
}
