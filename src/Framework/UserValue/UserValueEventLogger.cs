using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.UserValue;

/// <summary>The logger of the revenue events.</summary>
internal sealed class UserValueEventLogger() : ModuleLogger("D_USER_VALUE_EVENT", LevelOf<UserValueEventSetting>());
