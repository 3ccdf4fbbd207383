using Vantrel.Game.Core;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Schedules the reminders, and has the shown ones removed whenever the player comes back.</summary>
public sealed class ScheduleNotificationTask : ILoadingTask
{
    public Task Execute(IProgress<float> progress)
    {
        var pusher = new Pusher();
        pusher.Init();
        progress.Report(0.2f);
        pusher.SendDefaultNotifications();
        progress.Report(0.8f);
        App.FocusChanged.AddListener(focused =>
        {
            if (focused)
                pusher.CancelAllDisplayed();
        });
        progress.Report(1);
        return Task.CompletedTask;
    }
}
