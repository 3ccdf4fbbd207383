/*
 * Feeds a QualityKeeper fifty equal frames and checks whether the quality stays at its highest
 * level.
 */
using Vantrel.Desktop.Rendering;

namespace Vantrel.Desktop.Tests;

public sealed class QualityKeeperTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(12, true, false)]
    [InlineData(12, false, true)]
    [InlineData(3, true, true)]
    public void Only_toys_that_keep_frames_late_are_drawn_less_finely(double toysMilliseconds, bool areFramesLate, bool staysFine)
    {
        var keeper = new QualityKeeper();
        // Of a frame's 16.7 ms, toys that take 12 are to blame for lateness, but toys that take 3
        // are not.
        for (var frame = 0; frame < 50; frame++)
            keeper.Judge(areFramesLate, TimeSpan.FromMilliseconds(toysMilliseconds), TimeSpan.FromMilliseconds(16.7));

        Assert.Equal(staysFine, Quality.Level == Quality.HighestLevel);
    }
}
