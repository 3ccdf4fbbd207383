using SDL;
using static SDL.SDL3;

namespace Vantrel.Desktop.Windowing;

/// <summary>Where the window opens, and how large when the player has not said it: as high as fits comfortably, in the shape 9 : 16.</summary>
public static class WindowPlace
{
    private const float ShareOfHeight = 0.9f;
    private const float TitleBarShare = 0.04f;

    internal static SDL_Rect For(PixelSize? wanted)
    {
        // Wayland chooses the monitor itself, so there the window must fit the smallest.
        var possible = Sdl.IsOnWayland ? MonitorFacts.All() : [MonitorFacts.Of(SDL_GetPrimaryDisplay())];
        return possible.Select(monitor => On(monitor, wanted)).MinBy(place => place.h);
    }

    public static SDL_Rect On(MonitorFacts monitor, PixelSize? wanted)
    {
        var free = monitor.Free;
        var titleBar = (int)(free.h * TitleBarShare);
        var mostHeight = Math.Min(monitor.Bounds.h * ShareOfHeight, free.h - titleBar);
        var unit = Math.Max(GameWindow.LeastHeight / 16, (int)Math.Min(mostHeight / 16, free.w / 9));

        // At 125, 150 and 175 % only these sizes come out in whole pixels, and show no dark line beside the view.
        if (monitor.Density % 1 != 0)
            unit -= unit % 4;
        var (width, height) = wanted ?? new(9 * unit, 16 * unit);
        int besides = Math.Max(0, free.w - width), above = Math.Max(0, free.h - height);
        return new() { x = free.x + besides / 2, y = free.y + Math.Min(above, Math.Max(titleBar, above / 2)), w = width, h = height };
    }
}
