using System.Diagnostics;
using System.Runtime.CompilerServices;
using Vantrel.Game.Connectors;
using Vantrel.Game.Model.Rules;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;
using Vantrel.Workbench;

namespace Vantrel.Desktop.Tests;

/// <summary>
/// One run of the game in its real window, played with the X server's pointer. It waits for what it sees, however slow the
/// machine is.
/// </summary>
internal sealed class WindowPlayer : IDisposable
{
    private const double Patience = 120;

    /// <summary>The window is centred on the virtual screen of 1200 x 2000.</summary>
    private static readonly Vector2 _windowCorner = new(330, 520);

    private readonly VirtualScreen _screen = OwnScreen.Start();
    private readonly WindowSession _session;
    private int _clicks;

    public WindowPlayer(string dataDirectory)
    {
        _session = new(new() { DataDirectory = dataDirectory, Size = new(540, 960) }, seed: 1);
        var click = new ClickAction();
        click.Enable();
        click.Performed.AddListener(() => _clicks++);
        _session.StartGame();
    }

    private static IGame? Game => Scenes.First<PlayConnector>()?.Game;

    public void RunUntil(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var end = Clock.RealTime + Patience; !condition(); _session.WaitForNextFrame())
        {
            if (Clock.RealTime > end)
                Assert.Fail($"Waited in vain for {what}. Scene {Scenes.Active.Name}, route {Sight.Route}; "
                    + $"tappable: {string.Join(", ", Sight.Tappable.Select(Sight.Describe))}.");
            _session.Host.RunFrame();
            Assert.Empty(Log.Errors);
        }
    }

    public void Tap(string nameOrLabel) => Click(AwaitStill(() => Sight.Find(nameOrLabel), nameOrLabel));

    /// <summary>Taps whatever waits until nothing lies over the home screen.</summary>
    public void GoHome()
    {
        while (true)
        {
            var point = AwaitStill(() => Sight.FindFirst([Prompts.HomePlay, .. Prompts.WaysOn]), "a way home");
            if (Sight.Find(Prompts.HomePlay) is not null)
                return;
            Click(point);
        }
    }

    public void WinTheLevel()
    {
        RunUntil(() => Game is { IsStarted: true });
        var game = Game!;
        while (!game.IsVictory)
        {
            // An item that still moves could be gone from under the pointer when the click arrives.
            Vector2? next = null;
            RunUntil(
                () => game.IsVictory || game.IsFailed || Stays(ref next, game.IsHalted() ? null : Tactics.NextTap(game)),
                "an item to take");
            Assert.False(game.IsFailed);
            if (!game.IsVictory)
                Click(next!.Value);
        }
    }

    /// <summary>The middle of a control, once it has ceased to fly in.</summary>
    private Vector2 AwaitStill(Func<Element?> find, string what)
    {
        Vector2? place = null;
        RunUntil(() => Stays(ref place, find() is { } control ? Sight.Middle(control) : null), $"\"{what}\" to take taps");
        return place!.Value;
    }

    private static bool Stays(ref Vector2? place, Vector2? now)
    {
        var stays = (now - place)?.Length() < 0.5f;
        place = now;
        return stays;
    }

    private void Click(Vector2 point)
    {
        var before = _clicks;
        var pixel = _windowCorner + new Vector2(point.X, Screen.Height - point.Y);
        using (var hand = Process.Start("xdotool", $"mousemove {(int)pixel.X} {(int)pixel.Y} click 1"))
            hand.WaitForExit();
        RunUntil(() => _clicks > before, "the click to arrive");
    }

    public void Dispose()
    {
        _session.Dispose();
        _screen.Dispose();
    }
}
