/*
 * Takes the answer to a purchase attempt; the product may be null.
 */
namespace Vantrel.Framework.Purchasing.Products;

internal interface IPurchaseReceiver
{
    void ReceiveProcessingResult(PurchaseProcessingResult result, IProduct? product, string scene);
}
