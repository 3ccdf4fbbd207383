namespace Vantrel.Mediation.Results;

/// <summary>Says by its type that a rewarded ad was shown but ended without its reward.</summary>
public sealed class ShowNotRewardedErrorClient(int errorCode, string message) : IAdErrorClient
{
    public ShowNotRewardedErrorClient(MediationError error) : this((int)error, error.ToString()) { }

    public int GetCode() => errorCode;

    public string GetMessage() => message;

    public override string ToString() => $"{errorCode}:<{message}>";
}
