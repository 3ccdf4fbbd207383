using Vantrel.Game.Core;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Screens;
using Vantrel.Game.Screens.Chests;

namespace Vantrel.Content.Kit;

/// <summary>What several dialogs of a level have in common.</summary>
internal static class DialogParts
{
    public const string NoRewardText = "No reward this time. Try again!";
    public const string NoGoldText = "Not enough coins.";

    private const float ShakePeriod = 3;

    /// <summary>Adds a timeline that, once started, wiggles the button for half a second in every three.</summary>
    public static TimelinePlayer AddShake(this Button button) => button.Node.Add(new TimelinePlayer
    {
        Unscaled = true,
        Timeline = new Timeline("Shake", ShakePeriod + 1)
            .On("").Angle((0, 0), (0.08f, 3), (0.18f, -3), (0.28f, 2.2f), (0.39f, -1.4f), (0.5f, 0))
            .Scale((0, 1), (0.12f, 1.05f, Ease.OutQuad), (0.5f, 1, Ease.InOutSine))
            .Loop(ShakePeriod, ShakePeriod + 1, backTo: 0),
    });

    /// <summary>
    /// Adds banks of cloud between the dark layer and the panel.
    /// They slide down into place, so they reach beyond the view by the length of that slide.
    /// </summary>
    public static Group AddStorm(this Dialog dialog)
    {
        const float Slide = 100;
        var storm = dialog.Panel.Parent!.Part("Storm", 540, 960 + Slide, 1080, 1920);
        storm.SiblingIndex = dialog.Panel.SiblingIndex;
        storm.Image(Surfaces.SpriteAt("Pictures/Storm/Top"), 540, 250 - Slide, 1120, 560);
        storm.Image(Surfaces.SpriteAt("Pictures/Storm/Bottom"), 540, 1725 - Slide, 1246, 600);
        return storm.Add(new Group { Alpha = 0 });
    }

    public static PanelExitAnimation AddExit(this Dialog dialog) =>
        dialog.Panel.Add(new PanelExitAnimation { Panel = dialog.Panel, CanvasGroup = dialog.Panel.Parent!.Require<Group>() });

    /// <summary>
    /// Adds the layer that covers the panel while an ad loads, and the toast that says that it has brought no reward.
    /// Build the close button afterwards, so that it lies above the layer and can still be pressed.
    /// </summary>
    public static void AddAdLayers(this RewardedAdView view, float toastY = 330)
    {
        view.AdLoading = view.Panel.LoadingLayer();
        view.AdToast = view.Node.Toast(NoRewardText, y: toastY);
    }

    /// <inheritdoc cref="AddAdLayers"/>
    public static void AddBonusAdLayers(this BonusChestView view)
    {
        view.AddAdLayers(toastY: 1770);
        view.AdBonusLeftText = view.AdLoading.Label(view.BonusLeftText.Value, 540, 1150, 44);
    }

    /// <summary>
    /// Adds a counter of the player's gold to a dialog that asks for gold. Its solid plate hides the dimmed counter of the screen
    /// below, whose place it takes: the gold at home, the stars in a level.
    /// </summary>
    public static Node AddGold(this Node root) =>
        Scenes.Active.Address == SceneKeys.Home ? root.PlatedGold(592, 98, 388) : root.PlatedGold(897, 106, 302);

    private static Node PlatedGold(this Node root, float x, float y, float width)
    {
        const float Scale = 0.84f, Margins = 50, IconOverhang = 22;
        root.Image(new CardShape(Tone.Night, 36, Outline: Painting.Outline), x, y, width, 104);
        var gold = root.GoldCounter(x + IconOverhang / 2, y, clickable: false, (width - Margins) / Scale).Node;
        gold.LocalScale = new Vector3(Scale);
        return gold;
    }
}
