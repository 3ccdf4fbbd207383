using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>
/// A card that gives its gold once a day. Once that is taken, a countdown to local midnight stands in the button's place.
/// </summary>
public abstract class DailyGiftController : SingleGoodsController
{
    private int _shownDay;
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
        _shownDay = Clock.DayNumber;
        _shownSeconds = -1;
    }

    protected override void OnUpdate()
    {
        if (_shownDay != Clock.DayNumber)
            ShowButtonOrTimer();
        if (Button.ActiveSelf)
            return;
        var now = Clock.LocalNow;
        var seconds = (int)(now.Date.AddDays(1) - now).TotalSeconds;
        if (seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        TimerText.Value = TimeSpan.FromSeconds(seconds).ToString(@"hh\:mm\:ss");
    }
}

/// <summary>The free gold of the day.</summary>
public sealed class DailyFreeGoldController : DailyGiftController
{
    protected override bool IsAvailable => BundleFilters.IsDailyFreeGoldEnable();

    public override void StartPurchase()
    {
        // The same card stands in other lists too, and the gold may have been taken there.
        if (IsAvailable)
            base.StartPurchase();
        ShowButtonOrTimer();
    }
}
