/*
 * Describes a gold offer as a command; TargetPrice covers all PurchaseQuantity units together.
 */
using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Model.Inventory;

public interface IGoldPurchase : IReactiveCommand, IDisposable
{
    /// <summary>The item that is offered.</summary>
    string Name { get; }

    int PurchaseQuantity { get; }
    int TargetPrice { get; }
}
