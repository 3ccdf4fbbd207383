namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>One load of one placement. Its outcome comes only through the event.</summary>
public interface IMediationAdSession
{
    event Action<SessionResult>? OnSessionCallback;

    void Open();
}
