using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Kernel;

/// <summary>The kernel's own logger.</summary>
internal sealed class CoreLogger() : ModuleLogger("D_CORE", LevelOf<CoreSetting>());
