using Vantrel.Game.Lives;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Screens.Lives;
using Vantrel.Playtest.Robots;

namespace Vantrel.Playtest.Soaking;

/// <summary>Gets on with the game from wherever the monkey has left it, with nothing but taps, Escape and patience.</summary>
internal sealed class Wayfinder(Session session, Monkey monkey)
{
    private static readonly TimeSpan _patience = TimeSpan.FromMinutes(4);

    /// <summary>The screen from which a level starts has a "Close" too, so its "Play" comes first.</summary>
    private static readonly string[] _waysOn = ["Panel/Play", .. Prompts.WaysOn, Prompts.HomePlay, "Home"];

    public bool IsPlaying => !Scenes.IsChanging && session.Game.Game is { IsStarted: true } level && !level.IsHalted() && App.HasFocus;

    public bool IsHome => !Scenes.IsChanging && session.Game.CanTap(Prompts.HomePlay);

    public void ReachHomeOrLevel() => Reach(() => IsPlaying || IsHome, "Neither home nor a level");

    public void ReachLevel() => Reach(() => IsPlaying, "No level");

    /// <summary>Lets the robot play until something holds the level up or the time is over.</summary>
    public void Play(TimeSpan end)
    {
        var robot = new Robot(session.Game);
        var pace = session.OneOf(0.15, 0.3, 0.3, 0.5, 1);
        var lastState = (0, 0);
        var lastChange = session.Played;
        session.Note($"the robot plays level {session.Game.Player.MainGameLevel}");
        while (IsPlaying && session.Played < end)
        {
            var level = session.Game.Game!;
            var state = (level.MatchNum, level.SecondsLeft);
            if (state != lastState)
            {
                lastState = state;
                lastChange = session.Played;
            }

            if (session.Played - lastChange > _patience)
                throw new DeadEndException($"The level stands still. {session.Game}");
            robot.Tap();
            session.Wait(pace);
        }
    }

    private void Reach(Func<bool> isThere, string what)
    {
        for (var end = session.Played + _patience; !isThere(); session.Wait(session.Between(0.2, 0.9)))
        {
            if (session.Played > end)
                throw new DeadEndException($"{what} can be reached. {session.Game}");
            TakeStep();
        }
    }

    /// <summary>Some steps are random, so that a screen whose way out has no known name is no dead end.</summary>
    private void TakeStep()
    {
        if (session.Game.Route == PowerPurchaseView.Path && !PowerManager.Instance.HasPower)
            monkey.Sleep();
        else if (session.Chance(0.15))
            monkey.TapControl();
        else if (Sight.FindFirst(_waysOn) is { } control)
            session.Tap(control);
        else if (session.Chance(0.5))
            monkey.PressEscape();
        else
            monkey.TapControl();
    }
}
