namespace Vantrel.Game.Core.Records;

/// <summary>
/// The latest purchase of each product whose goods are in the same file. A store keeps no more than one purchase of a product,
/// so older ones cannot come back.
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
