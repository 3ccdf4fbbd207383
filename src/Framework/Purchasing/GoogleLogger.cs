/*
 * Logs purchasing messages under GOOGLE; the settings may be null.
 */
using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Purchasing;

internal sealed class GoogleLogger(GoogleSetting? setting) : LoggerBase(PurchasingLogger.Instance, "GOOGLE", setting);
