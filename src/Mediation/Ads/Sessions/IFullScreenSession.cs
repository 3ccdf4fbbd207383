/*
 * Joins the session contract with the memberless IAdPopper, so one object serves as both.
 */
namespace Vantrel.Mediation.Ads.Sessions;

public interface IFullScreenSession : IMediationAdSession, IAdPopper;
