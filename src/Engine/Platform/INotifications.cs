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
