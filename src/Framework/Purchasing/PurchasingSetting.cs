using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing;

/// <summary>What the game sells, and how the stores are reached.</summary>
public sealed class PurchasingSetting : ModuleSetting
{
    /// <summary>The address of the debug store's sheet.</summary>
    public string DebugStorePanel { get; set; } = "Purchase/DebugStorePanel";

    /// <summary>Goes to attribution with every confirmed purchase that was not restored.</summary>
    public string EventToken { get; set; } = "";
    public IReadOnlyList<ListedProduct> ProductList { get; set; } = [];
    public GoogleSetting? GoogleSetting { get; set; }
    public AppStoreSetting? AppStoreSetting { get; set; }

    public override bool IsValid =>
        !string.IsNullOrWhiteSpace(EventToken)
            && !string.IsNullOrWhiteSpace(GoogleSetting?.PublicKey)
            && ProductList.All(product => product.Id != "");

    public ListedProduct? Find(string productId) => ProductList.FirstOrDefault(product => product.Id == productId);
}

/// <summary>A product of the settings. Its metadata is for the stores that have none of their own.</summary>
public sealed record ListedProduct(string Id, ProductType ProductType, IProductMetadata? ProductMetadata = null)
{
    public string Id { get; } = Id.Trim();

    public override string ToString() => Id;
}

public sealed class GoogleSetting : ServiceSetting
{
    public string PublicKey { get; set; } = "";
}

public sealed class AppStoreSetting : ServiceSetting
{
    public string AppSharedSecret { get; set; } = "";
}
