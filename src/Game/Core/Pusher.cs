/*
 * Builds a schedule of local reminders with rotating texts. Init must run before
 * SendDefaultNotifications: it clears what is still scheduled and registers the channel that the
 * reminders use, and a later call would cancel the new ones. One running index gives each reminder
 * both its time and its text.
 */
namespace Vantrel.Game.Core;

/// <summary>Schedules two reminders a day for the next thirty days. They replace those that the previous run scheduled.</summary>
public sealed class Pusher
{
    private const string ChannelId = "vantrel_channel_id";
    private const int Days = 30;

    /// <summary>The day from which the rotation of the texts is counted. Only its day of the month is used.</summary>
    private static readonly DateTime _firstDay = new(2022, 6, 27);

    private static readonly TimeSpan[] _fireHours = [TimeSpan.FromHours(11), TimeSpan.FromHours(19)];

    private static readonly string[] _notificationTexts =
    [
        "🎁 Pass the levels to unlock more 3D patterns. 🎁",
        "🦁 New patterns are waiting for you to unlock! 🦁",
        "🏖 Just have some fun and get relaxed! 🏖",
        "🎀 Accompany you through the whole day! 🎀",
        "🚀 What are you waiting for? Click to Match! 🚀",
        "⭐️ Challenge levels, earn stars！ Let's go! ⭐️",
        "🎉 New packs are waiting for you! Let's open it! 🎉",
    ];

    private readonly INotifications _service = Devices.Get<INotifications>(static () => new UnshownNotifications());

    public void Init()
    {
        _service.CancelScheduled();
        var channel = new NotificationChannel(ChannelId, "Default Channel", "Generic notifications", NotificationImportance.High)
        {
            UsesLights = true,
        };
        _service.Register(channel);
    }

    public void SendDefaultNotifications()
    {
        var now = Clock.LocalNow;
        for (var index = 0; index < Days * _fireHours.Length; index++)
        {
            var fireTime = GetFireTime(index, now.Date);
            // Slots already past today are left out: at noon index 0 (11:00) is skipped, and 59 of
            // the 60 reminders are scheduled.
            if (fireTime <= now)
                continue;
            var text = GetNotificationText(_firstDay, now, index, Days);
            _service.Schedule(new Notification("Vantrel", text, "icon_0", fireTime), ChannelId);
            Logger.Log($"SendNotification : [Text]{text} : [fireTime]{fireTime:G}");
        }
    }

    /// <summary>
    /// Two indexes make a day, and a negative index counts as 0. Index 3 gives day 1, slot 1:
    /// tomorrow at 19:00.
    /// </summary>
    public static DateTime GetFireTime(int index, DateTime today)
    {
        var (day, slot) = Math.DivRem(Math.Max(0, index), _fireHours.Length);
        return today.AddDays(day) + _fireHours[slot];
    }

    public static string GetNotificationText(DateTime first, DateTime now, int index, int totalDay)
    {
        var days = now.Day - first.Day;
        // On the 5th, days is -22 and the offset 30 - 22 = 8, so index 0 takes text 16 % 7 = 2. On
        // the 6th the offset is 9 and index 0 takes text 4, the one that index 2 had the day
        // before.
        var offset = days >= 0 ? days % totalDay : totalDay - -days % totalDay;
        return _notificationTexts[(index + offset * _fireHours.Length) % _notificationTexts.Length];
    }

    public void CancelAllDisplayed() => _service.RemoveShown();
}
