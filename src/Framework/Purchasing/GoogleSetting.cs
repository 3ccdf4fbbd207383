/*
 * Holds the key that GoogleService needs to connect; blank prevents connecting.
 */
using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Purchasing;

public sealed class GoogleSetting : ServiceSetting
{
    public string PublicKey { get; set; } = "";
}
