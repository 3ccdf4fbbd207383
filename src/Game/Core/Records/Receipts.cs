namespace Vantrel.Game.Core.Records;

/// <summary>
/// Remembers which purchases have been granted. It is saved in the same file as their goods. Only the latest purchase of each
/// product is kept, because the store holds no more than one purchase of a product and so cannot deliver an older one again.
/// </summary>
public sealed class Receipts
{
    [Stored("latest")] private List<Receipt> Latest { get; set; } = [];

    public bool Contains(string? token) => Latest.Exists(receipt => receipt.Token == token);

    public void Add(string productId, string token)
    {
        Remove(productId);
        Latest.Add(new(productId, token));
    }

    public void Remove(string productId) => Latest.RemoveAll(receipt => receipt.ProductId == productId);

    private sealed record Receipt([property: Stored("productId")] string ProductId, [property: Stored("token")] string Token);
}
