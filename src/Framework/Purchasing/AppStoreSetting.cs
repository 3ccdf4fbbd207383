/*
 * Extends the common service settings with the App Store's shared secret.
 */
using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Purchasing;

public sealed class AppStoreSetting : ServiceSetting
{
    public string AppSharedSecret { get; set; } = "";
}
