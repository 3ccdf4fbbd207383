using Vantrel.Framework.Kernel;
using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Analytics.Logging;

internal sealed class FacebookLogger(ServiceSetting? setting) : LoggerBase(AnalysisLogger.Instance, "FACEBOOK", setting);
