/*
 * Lists the parts that DContainer works through when it fills itself. Modules and extensions are
 * factories rather than instances, so that none is constructed before the container has loaded the
 * settings.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.CoreEvents;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing;
using Vantrel.Framework.Purchasing.Billing;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.UserValue;

namespace Vantrel.Framework;

/// <summary>Everything that the framework consists of, in the order in which it is set up.</summary>
public sealed record FrameworkRegistry(Type[] Settings, Func<ModuleBase>[] Modules, Func<IExtension>[] Extensions, params Type[] Launchers)
{
    /// <summary>
    /// Modules are constructed, registered and initialized in the order given here. Launchers is
    /// left out, so its array is empty.
    /// </summary>
    public static FrameworkRegistry Default { get; } = new(
        Settings:
        [
            typeof(AnalysisSetting), typeof(RemoteConfigSetting), typeof(PurchasingSetting),
            typeof(CoreEventSetting), typeof(UserValueEventSetting), typeof(CoreSetting),
        ],
        Modules: [() => new AnalysisModule(), () => new RemoteConfigModule(), () => new GooglePurchaseModule()],
        Extensions: [() => new CoreEventReporter(), () => new UserValueEventReporter()]);
}
