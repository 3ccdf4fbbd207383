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

/// <summary>A social network that writes what it is told into the <see cref="AnalyticsFile"/>. It has no pages and no links.</summary>
public class LocalSocialSdk : ISocialSdk
{
    private const string Sink = "social";

    public bool IsInitialized { get; private set; }

    public virtual void Init(Action onComplete, Action<bool> onHideGame) => MainThread.Post(() =>
    {
        IsInitialized = true;
        onComplete();
    });

    public void ActivateApp() => AnalyticsFile.Append(Sink, "activate");

    public virtual void FetchDeferredAppLink(Action<string?, string?> onLink) { }

    public void LogAppEvent(string name, float? valueToSum, IReadOnlyList<EventParameter> parameters) =>
        AnalyticsFile.Append(Sink, "event", ("name", name), ("params", parameters), ("valueToSum", valueToSum));

    public void LogPurchase(float amount, string? currency, IReadOnlyList<EventParameter> parameters) =>
        AnalyticsFile.Append(Sink, "purchase", ("amount", amount), ("currency", currency), ("params", parameters));
}
