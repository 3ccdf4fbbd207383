/*
 * Takes restore answers per product, plus a separate finishing call.
 */
namespace Vantrel.Framework.Purchasing.Products;

internal interface IRestoreReceiver
{
    void ReceiveProcessingResult(RestoreProcessResult result, IProduct? product);
    void FinishProcess();
}
