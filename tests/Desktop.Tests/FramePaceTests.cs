using Vantrel.Desktop.Windowing;

namespace Vantrel.Desktop.Tests;

public class FramePaceTests
{
    [Theory]
    [InlineData(50, 1)]
    [InlineData(59.94f, 1)]
    [InlineData(75, 1)]
    [InlineData(119.88f, 2)]
    [InlineData(144, 2)]
    [InlineData(165, 2)]
    [InlineData(240, 4)]
    public void A_frame_stays_for_as_many_refreshes_as_still_give_60_frames_a_second(float refreshRate, int refreshes) =>
        Assert.Equal(refreshes, FramePace.RefreshesInFrame(refreshRate));
}
