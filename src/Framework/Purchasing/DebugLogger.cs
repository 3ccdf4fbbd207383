/*
 * Logs purchasing messages under DEBUG, with a newly created settings object.
 */
using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Purchasing;

internal sealed class DebugLogger() : LoggerBase(PurchasingLogger.Instance, "DEBUG", new());
