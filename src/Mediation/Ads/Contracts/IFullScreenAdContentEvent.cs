using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>How the show of a full-screen ad ends.</summary>
public interface IFullScreenAdContentEvent
{
    event Action<IAdErrorClient>? OnAdFailedToShowEvent;

    event Action? OnAdClosedEvent;

    event Action<Reward>? OnUserEarnedRewardEvent;
}
