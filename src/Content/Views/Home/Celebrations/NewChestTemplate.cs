/*
 * Builds a view with two timelines of one shape, one for the level chest and one for the star
 * chest. In each, the icon rises, falls and squashes, and at the landing the dust, the sound and
 * the chest's updated event come together. The end of either timeline completes the
 * NewChestCongratulationController.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Sounds;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Flows;
using static Vantrel.Content.Views.Home.Celebrations.CelebrationParts;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>A fresh chest is set down in its ring.</summary>
internal static class NewChestTemplate
{
    private const float LandingTime = 0.35f;

    public static void Build(Node root)
    {
        var timelines = new Node("Timeline", root.AsCelebration());
        root.Add(new NewChestCongratulationView
        {
            LevelChestAnimation = timelines.Animation(SetDown(root, "LevelChest", CelebrationAssets.LevelChestUpdated)),
            StarsChestAnimation = timelines.Animation(SetDown(root, "StarsChest", CelebrationAssets.StarChestUpdated)),
        });
    }

    /// <summary>
    /// The icon is back at height 0 and scale 1 at LandingTime, then flattens to 0.78 at 0.42 and
    /// recovers by 0.7. The key leads to the live icon of the home screen, so the last keys must
    /// return it to rest.
    /// </summary>
    private static Timeline SetDown(Node root, string name, ScriptableEvent chestUpdated)
    {
        var place = root.Part(name, 540, 960);
        var dust = place.Part("Ground", 0, 44).AddEffect("Effects/Landing", active: false);

        // This timeline starts before the opening step has reset its chest, so the entrance is refreshed at the landing, not at time 0.
        return new Timeline(name, 0.9f)
            .On(place).At(Entrance)
            .On(Icon).OffsetY((0, 0), (0.19f, 120, Ease.OutQuad), (LandingTime, 0, Ease.InQuad))
            .Squash((0, 1), (0.08f, 1.12f), (LandingTime, 1), (0.42f, 0.78f, Ease.OutQuad), (0.7f, 1, Ease.OutBack))
            .On(dust.Node).Burst(LandingTime).Sound(LandingTime, "Landing").Call(LandingTime, chestUpdated.Raise)
            .Done<NewChestCongratulationController>(controller => controller.OnCompleteSignalReceive());
    }
}
