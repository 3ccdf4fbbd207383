namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>A banner load, which delivers its winner only.</summary>
public sealed class BannerSession(IControllerLogic logic) : MediationAdSession(logic);
