using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.CoreEvents;

/// <summary>The logger of the core events.</summary>
internal sealed class CoreEventLogger() : ModuleLogger("D_CORE_EVENT", LevelOf<CoreEventSetting>());
