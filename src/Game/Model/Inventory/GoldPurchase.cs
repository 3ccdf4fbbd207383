using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Model.Inventory;

public interface IGoldPurchase : IReactiveCommand, IDisposable
{
    /// <summary>The item that is offered.</summary>
    string Name { get; }

    int PurchaseQuantity { get; }
    int TargetPrice { get; }
}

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

/// <summary>The gold that one prop costs, wherever it is sold or valued singly.</summary>
public static class PriceList
{
    public static int GetPrice(string? name) =>
        Database.Resolve<ItemData>().Definitions.Find(item => item.Name == name) is { Price: > 0 and var price }
            ? price
            : throw new ArgumentOutOfRangeException(nameof(name), name, "The item table has no price for it.");
}
