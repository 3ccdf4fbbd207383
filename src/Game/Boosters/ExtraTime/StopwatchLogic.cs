/*
 * Decides when the stopwatch applies, and supplies its effect on the countdown, its loader and its
 * animation.
 */
using Vantrel.Game.Boosters.Dressing;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.ExtraTime;

/// <summary>The stopwatch puts a minute more on the level's countdown.</summary>
public sealed class StopwatchLogic(StopwatchSettings settings, IServiceProvider serviceProvider) : BoosterLogic(serviceProvider)
{
    protected override bool IsUsage(IGame game, BoosterUsage usage) => usage.IsStopwatchUsed && game.GetComponent<ICountdown>() != null;

    protected override IFunctionManager CreateFunctionManager(IGame game)
    {
        // The null-forgiving operator relies on IsUsage, which admits only games with a countdown.
        var countdown = game.GetComponent<ICountdown>()!;
        // Taken before the function manager adds its minute, since the face adds the seconds
        // itself: 100 shows as 01:40 and runs to 02:40. A time taken afterwards would count the
        // minute twice.
        settings.GameCountdownVariable.Value = countdown.Time.Value;
        return new StopwatchFunctionManager(countdown);
    }

    protected override IAssetLoader CreateAssetLoader(BoosterUsage usage) =>
        UseFrameTimeAnnotation(new AssetLoader(settings.EnvironmentReference), PageStage.ExtraTime);

    protected override IAnimationBuilder CreateAnimationBuilder(IGame game, BoosterUsage usage, Node root) =>
        new StopwatchAnimationBuilder
        {
            StopwatchTransform = root.Require<StopwatchEnvironment>().Stopwatch,
            MaskController = root.Require<MaskController>(),
        };
}
