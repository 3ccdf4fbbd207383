/*
 * Holds the keys by which other code finds its assets: Server goes to Assets.Load,
 * DefaultController to Assets.Text and PrivacyOptions to Assets.Instantiate. A key and its asset
 * must be renamed together.
 */
namespace Vantrel.Mediation.Configuration;

/// <summary>The addresses under which the mediation expects its content.</summary>
public static class MediationResources
{
    public const string Settings = "corvane_mediation_config";
    public const string DefaultController = "mediation_default_controller";
    public const string Server = "Settings/MediationServer";

    public const string TestBanner = "Prefabs/BannerView";
    public const string TestPage = "Prefabs/FullScreenPage";
    public const string HouseBanner = "Prefabs/HouseBanner";
    public const string HousePage = "Prefabs/HouseAdPage";
    public const string PrivacyOptions = "Prefabs/PrivacyOptions";
}
