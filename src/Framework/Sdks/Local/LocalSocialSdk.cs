namespace Vantrel.Framework.Sdks.Local;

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
