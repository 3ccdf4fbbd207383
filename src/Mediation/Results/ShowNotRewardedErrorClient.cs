namespace Vantrel.Mediation.Results;

/// <summary>Says by its type that a rewarded ad was shown but ended without its reward.</summary>
public sealed record ShowNotRewardedErrorClient(int Code, string Message) : IAdErrorClient
{
    public ShowNotRewardedErrorClient(MediationError error) : this((int)error, error.ToString()) { }

    public override string ToString() => $"{Code}:<{Message}>";
}
