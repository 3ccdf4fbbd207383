/*
 * Reaches the level by the game's own way, from the first scene through home, and may then let a
 * robot play. Each stage steps the host until the expected scene is active, and the profile is
 * written before the game starts.
 */
using Vantrel.Game;
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Levels;

/// <summary>The level scene at "--level N", reached through loading and home. With "--robot N" the robot has tapped that often.</summary>
internal sealed class LevelPreview : Preview
{
    private const int UsualLevel = 40;
    private const float SecondsPerTap = 0.5f;

    protected override IEnumerable<string> Addresses => [SceneKeys.MainGame];

    public override void Open(Studio studio)
    {
        // With "--data" no profile is written, so "--level" has no effect here.
        if (!studio.Options.Has("data"))
            PreparedProfile.Write(studio.Options.Level(UsualLevel));
        studio.StartGame(StartupHooks.FirstScene);
        studio.Host.StepUntil(() => Scenes.Active.Address == SceneKeys.Home);
        Playthrough.CutToLevel();
        studio.Host.StepUntil(() => Scenes.Active.Address == SceneKeys.MainGame);
        studio.Seconds = 4;
        for (var taps = studio.Options.Whole("robot", 0); taps > 0; taps--)
            Tap(studio, Scenes.First<PlayConnector>()!);
    }

    private static void Tap(Studio studio, PlayConnector scene)
    {
        studio.Host.StepUntil(() => scene.Game is { IsStarted: true });
        studio.Host.Step(SecondsPerTap);
        studio.Seconds = 1;
        // No step follows the tap, so it is still queued on return. A round without a possible tap
        // counts too.
        if (Tactics.NextTap(scene.Game!) is { } point)
            InputQueue.Current.Tap(point);
    }
}
