using Vantrel.Framework.Kernel;
using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Analytics.Logging;

internal sealed class FirebaseLogger(ServiceSetting? setting) : LoggerBase(AnalysisLogger.Instance, "FIREBASE", setting);
