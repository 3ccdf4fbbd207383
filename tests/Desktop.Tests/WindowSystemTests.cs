/*
 * Checks how WindowSystem.IsEnlarged tells from the desktop's width on X11 whether X11 programs
 * are drawn enlarged.
 */
using Vantrel.Desktop.Windowing;

namespace Vantrel.Desktop.Tests;

public class WindowSystemTests
{
    /// <summary>
    /// A monitor 1920 units wide at density 2 has 3840 pixels: an X11 width of 1920 means enlarged,
    /// 3840 does not. 1707 x 1.5 is 2560.5, so 2560 must pass as all pixels despite the rounding.
    /// </summary>
    public static TheoryData<string, bool, int, MonitorFacts[]> Desktops => new()
    {
        { "leaves X11 half the pixels each way", true, 1920, [Monitor(0, 1920, 2)] },
        { "leaves X11 all pixels", false, 3840, [Monitor(0, 1920, 2)] },
        { "leaves X11 all pixels of a monitor that has no whole number of units", false, 2560, [Monitor(0, 1707, 1.5f)] },
        { "enlarges on the smaller monitor", true, 1536 + 3840, [Monitor(3840, 1536, 1.25f), Monitor(0, 3840, 1)] },
        { "has no X11", true, 0, [Monitor(0, 1920, 2)] },
    };

    [Theory]
    [MemberData(nameof(Desktops))]
    public void A_desktop_that_enlarges_the_picture_of_X11_programs_is_told_from_one_that_does_not(
        string desktop, bool expected, int widthOnX11, MonitorFacts[] monitors) =>
        Assert.Equal((desktop, expected), (desktop, WindowSystem.IsEnlarged(widthOnX11, monitors)));

    private static MonitorFacts Monitor(int left, int width, float density) => new(new() { x = left, w = width }, default, density);
}
