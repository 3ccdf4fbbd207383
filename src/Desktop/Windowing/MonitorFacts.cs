using SDL;
using static SDL.SDL3;

namespace Vantrel.Desktop.Windowing;

/// <summary>A monitor, measured in the units of its window system.</summary>
/// <param name="Bounds">All of it.</param>
/// <param name="Free">What panels and docks leave of it, as far as the system tells.</param>
/// <param name="Density">How many pixels wide a unit is.</param>
public readonly record struct MonitorFacts(SDL_Rect Bounds, SDL_Rect Free, float Density)
{
    internal static MonitorFacts[] All()
    {
        using var monitors = SDL_GetDisplays();
        return monitors is null ? [] : [.. Enumerable.Range(0, monitors.Count).Select(index => Of(monitors[index]))];
    }

    internal static unsafe MonitorFacts Of(SDL_DisplayID monitor)
    {
        SDL_Rect bounds = default, free = default;
        SDL_GetDisplayBounds(monitor, &bounds);

        // Nothing is free where an X11 desktop measures only another monitor.
        if (!SDL_GetDisplayUsableBounds(monitor, &free) || free.w == 0)
            free = bounds;
        var mode = SDL_GetDesktopDisplayMode(monitor);
        return new(bounds, free, mode is null ? 1 : mode->pixel_density);
    }
}
