namespace Vantrel.Engine.Platform.StandIns;

/// <summary>Accepts reminders and shows none.</summary>
public sealed class UnshownNotifications : INotifications
{
    private readonly List<Notification> _scheduled = [];

    public NotificationChannel? Channel { get; private set; }

    public IReadOnlyList<Notification> Scheduled => _scheduled;

    /// <summary>How often the shown ones were to be removed.</summary>
    public int Removals { get; private set; }

    public void Register(NotificationChannel channel) => Channel = channel;

    public void Schedule(Notification notification, string channelId) => _scheduled.Add(notification);

    public void CancelScheduled() => _scheduled.Clear();

    public void RemoveShown() => Removals++;
}
