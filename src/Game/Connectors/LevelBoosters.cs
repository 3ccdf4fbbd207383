using Vantrel.Game.Boosters.ExtraTime;
using Vantrel.Game.Boosters.Hats;
using Vantrel.Game.Boosters.Magnet;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Connectors;

/// <summary>The settings from which a level scene makes the logics of its boosters.</summary>
public sealed record LevelBoosters(
    Node TopEffectCamera, MagicHatSettingB MagicHatSettingsB, MagicHatSettingB MagicHatSettingsBForExp11GroupB,
    MagicHatSettings MagicHatSettings, UFOSettings UFOSettings, StopwatchLoading StopwatchLoading)
{
    /// <summary>They play in this order.</summary>
    public void RegisterLogics(ILogicRegister register, IServiceProvider services) => register
        .RegisterLogic(new MagicHatLogicB(TopEffectCamera, LocalGroupUtils.IsExp11GroupB() ? MagicHatSettingsBForExp11GroupB : MagicHatSettingsB, services))
        .RegisterLogic(new MagicHatLogic(MagicHatSettings))
        .RegisterLogic(new UFOLogic(UFOSettings, services))
        .RegisterLogic(new StopwatchLogic(StopwatchLoading.StopwatchSettings, services));
}
