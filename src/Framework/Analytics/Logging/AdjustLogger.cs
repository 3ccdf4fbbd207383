using Vantrel.Framework.Kernel;
using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Analytics.Logging;

internal sealed class AdjustLogger(ServiceSetting? setting) : LoggerBase(AnalysisLogger.Instance, "ADJUST", setting);
