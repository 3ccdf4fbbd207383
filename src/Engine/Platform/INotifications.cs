namespace Vantrel.Engine.Platform;

public enum NotificationImportance { None, Low = 2, Default, High }

public sealed record NotificationChannel(string Id, string Name, string Description, NotificationImportance Importance)
{
    public bool BypassesDoNotDisturb { get; init; }

    public bool ShowsBadge { get; init; } = true;

    public bool UsesLights { get; init; }

    public bool Vibrates { get; init; } = true;

    public bool IsPublicOnLockScreen { get; init; } = true;
}

/// <summary>A reminder that is due at a local time.</summary>
public sealed record Notification(string Title, string Text, string SmallIcon, DateTime FireTime);

/// <summary>The system's service for reminders that appear while the game is closed.</summary>
public interface INotifications
{
    void Register(NotificationChannel channel);

    void Schedule(Notification notification, string channelId);

    void CancelScheduled();

    void RemoveShown();
}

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
