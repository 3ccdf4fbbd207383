namespace Vantrel.Game.Shop.Cards;

/// <summary>
/// A card that gives its gold once a day. Once that is taken, a countdown to local midnight stands in the button's place.
/// </summary>
public abstract class DailyGiftController : SingleGoodsController
{
    private double? _midnight;
    private int _shownSeconds;

    /// <summary>The countdown to midnight. Its parent node is shown and hidden with it.</summary>
    public required Text TimerText { get; init; }
    public required Node Button { get; init; }

    protected abstract bool IsAvailable { get; }

    protected override void OnEnable() => ShowButtonOrTimer();

    public override void Refresh() => ShowButtonOrTimer();

    protected virtual void ShowButtonOrTimer()
    {
        var isAvailable = IsAvailable;
        Button.SetActive(isAvailable);
        TimerText.Node.Parent?.SetActive(!isAvailable);
        _midnight = isAvailable ? null : Clock.RealTime + (Clock.LocalNow.Date.AddDays(1) - Clock.LocalNow).TotalSeconds;
        _shownSeconds = -1;
    }

    protected override void OnUpdate()
    {
        // The day's number changes only just after midnight, so the button comes back once midnight has passed, not on the stroke.
        if (_midnight < Clock.RealTime)
            ShowButtonOrTimer();
        if ((int?)(_midnight - Clock.RealTime) is not { } seconds || seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        TimerText.Value = TimeSpan.FromSeconds(seconds).ToString(@"hh\:mm\:ss");
    }
}
