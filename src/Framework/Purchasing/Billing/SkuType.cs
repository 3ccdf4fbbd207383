/*
 * Names the two product kinds that purchase queries distinguish.
 */
namespace Vantrel.Framework.Purchasing.Billing;

public static class SkuType
{
    public const string InApp = "inapp";
    public const string Subs = "subs";
}
