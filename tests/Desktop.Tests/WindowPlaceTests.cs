/*
 * Checks the rectangle that WindowPlace.On computes from a monitor's whole area, its usable area,
 * its density and an optional wished size.
 */
using SDL;
using Vantrel.Desktop.Windowing;

namespace Vantrel.Desktop.Tests;

public class WindowPlaceTests
{
    private static readonly SDL_Rect _fullHd = Rectangle(0, 0, 1920, 1080);
    private static readonly SDL_Rect _laptop = Rectangle(0, 0, 1440, 900);

    /// <summary>
    /// Without a wish the window is 9:16. On the bare monitor it is centred: (1920 - 540) / 2 = 690
    /// and (1080 - 960) / 2 = 60. Panels push it below the middle to leave room for the title bar:
    /// with the task bar the middle would be 36, but 41 is expected. A wish that is too large keeps
    /// its size and starts at the corner.
    /// </summary>
    public static TheoryData<string, MonitorFacts, PixelSize?, SDL_Rect> Places => new()
    {
        { "a monitor without panels", new(_fullHd, _fullHd, 1), null, Rectangle(690, 60, 540, 960) },
        { "a second monitor, on end", new(Rectangle(1920, 0, 900, 1600), Rectangle(1920, 0, 900, 1600), 1), null, Rectangle(1965, 80, 810, 1440) },
        { "a task bar", new(_fullHd, Rectangle(0, 0, 1920, 1032), 1), null, Rectangle(690, 41, 540, 960) },
        { "the menu and the Dock of a Mac", new(_laptop, Rectangle(0, 25, 1440, 800), 2), null, Rectangle(504, 57, 432, 768) },
        { "150 %", new(Rectangle(0, 0, 2560, 1440), Rectangle(0, 0, 2560, 1440), 1.5f), null, Rectangle(920, 80, 720, 1280) },
        { "a wish", new(_fullHd, _fullHd, 1), new(1000, 500), Rectangle(460, 290, 1000, 500) },
        { "a wish larger than the monitor", new(_fullHd, _fullHd, 1), new(2000, 1200), Rectangle(0, 0, 2000, 1200) },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void The_window_opens_in_the_middle_and_its_title_bar_fits_too(string on, MonitorFacts monitor, PixelSize? wish, SDL_Rect expected)
    {
        var place = WindowPlace.On(monitor, wish);

        // The case's name is compared along, so that a failure shows which monitor it was.
        Assert.Equal((on, expected.x, expected.y, expected.w, expected.h), (on, place.x, place.y, place.w, place.h));
    }

    private static SDL_Rect Rectangle(int x, int y, int width, int height) => new() { x = x, y = y, w = width, h = height };
}
