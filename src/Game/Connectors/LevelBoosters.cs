using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Connectors;

/// <summary>The settings from which a level scene makes the logics of its boosters.</summary>
public sealed record LevelBoosters(
    Node TopEffectCamera, MagicHatSettingB MagicHatSettingsB, MagicHatSettingB MagicHatSettingsBForExp11GroupB,
    MagicHatSettings MagicHatSettings, UFOSettings UFOSettings, StopwatchLoading StopwatchLoading)
{
    /// <summary>The boosters play in the order in which they are registered here.</summary>
    public void RegisterLogics(ILogicRegister register, IServiceProvider services)
    {
        var hatSettingsB = LocalGroupUtils.IsExp11GroupB() ? MagicHatSettingsBForExp11GroupB : MagicHatSettingsB;
        register
            .RegisterLogic(new MagicHatLogicB(TopEffectCamera, hatSettingsB, services))
            .RegisterLogic(new MagicHatLogic(MagicHatSettings))
            .RegisterLogic(new UFOLogic(UFOSettings, services))
            .RegisterLogic(new StopwatchLogic(StopwatchLoading.StopwatchSettings, services));
    }
}
