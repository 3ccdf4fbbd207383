namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>The handle of a full-screen load.</summary>
public interface IAdPopper;
