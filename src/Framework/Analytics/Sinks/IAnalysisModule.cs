using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>The analytics module, as its sinks see it.</summary>
internal interface IAnalysisModule : IModule, IAnalysis, IAttribution, ICrash, IPrivacy;
