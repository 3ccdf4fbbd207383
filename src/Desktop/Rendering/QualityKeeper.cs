namespace Vantrel.Desktop.Rendering;

/// <summary>
/// Draws the toys less finely where they make frames late, as the graphics in an older laptop's processor does in the window of a large
/// monitor. Whatever else makes frames late, such as a busy processor, leaves the quality as it is.
/// </summary>
internal sealed class QualityKeeper
{
    /// <summary>So many more frames may be late than in time.</summary>
    private const int LateFramesBorne = 30;

    /// <summary>The share of a frame's time from which on the toys are to blame.</summary>
    private const double CostlyShare = 0.5;

    private int _lateFrames;

    public void Judge(bool isLate, TimeSpan toys, TimeSpan frameTime)
    {
        _lateFrames = isLate && toys > CostlyShare * frameTime ? _lateFrames + 1 : Math.Max(0, _lateFrames - 1);
        if (_lateFrames < LateFramesBorne || Quality.Level == 0)
            return;
        _lateFrames = 0;
        Quality.Level--;
        Log.Info($"The graphics card is late with the toys, so they are drawn less finely: {Quality.Name}.");
    }
}
