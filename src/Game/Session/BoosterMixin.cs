using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Session;

/// <summary>Carries the boosters chosen on the level-start screen to the start of the level.</summary>
public sealed class BoosterMixin : SettingsAsset
{
    private BoosterUsage _usage;

    /// <summary>The one that the home scene and the level scene share.</summary>
    public static BoosterMixin Shared => Assets.Require<BoosterMixin>(CoreAssets.BoosterMixinAddress);

    protected override void OnEnable() => Log.Info("BoosterMixin Create!");

    /// <summary>Takes what was chosen when play was pressed, in place of an earlier choice that no level has used.</summary>
    public void Use(GameUI.Play play)
    {
        _usage = default;
        if (play.SelectMagnet)
            UseMagnet();
        if (play.SelectClock)
            UseStopwatch();
    }

    public void UseMagnet() => _usage.IsMagnetUsed = true;

    public void UseStopwatch() => _usage.IsStopwatchUsed = true;

    /// <summary>Chooses the same boosters once more.</summary>
    public void UseAgain(BoosterUsage usage) => _usage = usage;

    /// <summary>Reading clears the choice.</summary>
    public BoosterUsage ReadUsage()
    {
        var usage = _usage;
        _usage = default;
        return usage;
    }
}
