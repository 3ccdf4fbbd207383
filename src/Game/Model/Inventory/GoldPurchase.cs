using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Model.Inventory;

/// <summary>An offer of items for gold, enabled while the player can pay. A subscriber takes the gold and hands out the items.</summary>
public sealed class GoldPurchase : IGoldPurchase
{
    private readonly Command _command;

    /// <summary>An <paramref name="overridePrice"/> of 0 or less means the item's own price for each unit.</summary>
    public GoldPurchase(IItemDefinition definition, Observable<int> countStream, int purchaseQuantity, int overridePrice)
    {
        Name = definition.Name;
        PurchaseQuantity = purchaseQuantity;
        TargetPrice = overridePrice > 0 ? overridePrice : definition.Price * purchaseQuantity;
        _command = new Command(countStream.Select(gold => gold >= TargetPrice));
    }

    public string Name { get; }
    public int PurchaseQuantity { get; }
    public int TargetPrice { get; }
    public ReadOnlyValue<bool> CanExecute => _command.CanExecute;
    public Observable<Unit> Executed => _command;

    public bool Execute() => _command.Execute();

    public void Dispose()
    {
        Logger.Log("Dispose GoldPurchase");
        _command.Dispose();
    }
}
