namespace Vantrel.Framework.Sdks;

/// <summary>The social network's app events.</summary>
public interface ISocialSdk
{
    bool IsInitialized { get; }

    /// <param name="onComplete">Comes whether or not the start has worked.</param>
    /// <param name="onHideGame">Told whether the game is shown, when the network lays a page of its own over it.</param>
    void Init(Action onComplete, Action<bool> onHideGame);

    void ActivateApp();

    /// <param name="onLink">Given the link's address and its target, if the player came through one.</param>
    void FetchDeferredAppLink(Action<string?, string?> onLink);

    void LogAppEvent(string name, float? valueToSum, IReadOnlyList<EventParameter> parameters);
    void LogPurchase(float amount, string? currency, IReadOnlyList<EventParameter> parameters);
}
