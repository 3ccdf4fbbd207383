using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Screens.Hats;

/// <summary>Shows the player's streak of wins and the hat that it has earned.</summary>
public sealed class WizardHatInfo : Component
{
    private const float SparkleDelay = 0.5f;

    public required ProgressBar LevelProgressBar { get; set; }

    public required Text ProgressText { get; set; }

    public required Node HatParent { get; set; }

    /// <summary>An older set of hats, which is no longer shown.</summary>
    public IReadOnlyList<string> HatAssets { get; set; } = [];

    /// <summary>The templates of the hats of levels 1 to 3.</summary>
    public IReadOnlyList<string> HatAssetsB { get; set; } = [];

    /// <summary>The template shown without a streak.</summary>
    public required string DefaultHatAssetsB { get; set; }

    private static int Level => ReactStore.Store.Instance.Player.WizardLevel;

    public static int LevelToAssetIndex(int level) => level is 2 or 3 ? level - 1 : 0;

    protected override void OnStart()
    {
        LevelProgressBar.Progress = (float)Level / Player.HighestWizardHatLevel;
        ProgressText.Value = $"{Level}/{Player.HighestWizardHatLevel}";
        LoadHat(Level);
    }

    private void LoadHat(int level)
    {
        if (HatAssetsB.ElementAtOrDefault(LevelToAssetIndex(level)) is not { } address)
            return;

        var hat = Assets.Instantiate(level == 0 ? DefaultHatAssetsB : address, HatParent);
        this.After(SparkleDelay, () => hat.GetBelow<Particles>()?.Play());
    }

    [Audio("Boo")]
    public void OnInstructionsClick() =>
        Aspect.Run(this, () => Router.Current.Push((WizardHatRoute.Path, Router.CreateQuery((WizardHatRoute.LevelKey, Level)))));
}
