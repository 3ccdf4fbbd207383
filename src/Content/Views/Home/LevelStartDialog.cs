/*
 * Builds the level-start screen in three forms from shared pieces. Begin makes the dialog, its
 * view and the two booster slots, and leaves headroom for what a form puts on top. The plain and
 * hat forms then share AddPlainEnding, while the form after a loss wires its own buttons through a
 * fail tracker. Begin has to come first, as the endings place their buttons by its sheet and set
 * them on its view.
 */
using Vantrel.Game.Logic;
using Vantrel.Game.Screens.LevelStart;
using Vantrel.Game.Screens.Losing;

namespace Vantrel.Content.Views.Home;

/// <summary>The three forms of the level-start screen: plain, with the wizard hat, and after a lost level.</summary>
internal static class LevelStartDialog
{
    private const float PlainHeight = 936;

    public static void Register()
    {
        Assets.RegisterTemplate("Views/SelectBoosters", root => AddPlainEnding(Begin(root, 0)));
        Assets.RegisterTemplate("Views/SelectBoosters/WizardHat", BuildWithHat);
        Assets.RegisterTemplate("Views/SelectBoosters/Fail", BuildAfterLoss);
    }

    private static void BuildWithHat(Node root)
    {
        var (view, dialog) = Begin(root, headroom: 250);
        dialog.Panel.AddHatInfo(540, dialog.SheetTop + 150);
        AddPlainEnding((view, dialog));
    }

    private static void BuildAfterLoss(Node root)
    {
        var (view, dialog) = Begin(root, headroom: 330);
        dialog.Panel.Picture("StarSad", 540, dialog.SheetTop + 140, 250);
        dialog.Panel.Label("Level failed", 540, dialog.SheetTop + 306, 66, Tone.Violet);

        // The tracker hears of the entry and of both buttons. Its click handlers are added ahead
        // of the view's, which lead away from the dialog.
        var tracker = root.Add(new GameFailTracker());
        view.RouteEnterEvent.Bind(tracker.OnRouteEnter);
        view.PlayButton = AddPlayButton(view, dialog, "Try again", 700, 88).OnClick(tracker.OnRestartClick).OnClick(view.OnPlayClickFailed);
        view.CloseButton = dialog.CloseButton(tracker.OnHomeClick).OnClick(view.OnCloseClick).Costly();
    }

    /// <summary>Builds the dialog with its boosters, leaving room above them.</summary>
    private static (SelectBoosters View, Dialog Dialog) Begin(Node root, float headroom)
    {
        // The extra height goes 60% upwards and 40% downwards. With a headroom of 250 the dialog
        // is 1186 high and its top moves from 470 to 320, so its lower edge sinks by only 100.
        var dialog = root.Dialog("Level 1", PlainHeight + headroom, top: 470 - headroom * 0.6f);
        var view = root.Add(new SelectBoosters { Panel = dialog.Panel, LevelText = dialog.Title });
        // The group is on the panel, so the whole panel fades while the view is paused under
        // another dialog.
        root.Add(new GivingWay(view, dialog.Panel.Add(new Group())));
        // Everything below is placed from here, so the boosters keep their distance to the lower
        // edge whatever the headroom is.
        var top = dialog.SheetTop + headroom;
        dialog.Panel.Plain("Boosters", 540, top + 74);
        view.Magnet = BoosterSlotLook.Build(dialog.Panel, BoosterKind.Magnet, "Saucer", LevelAssets.MagnetCommand, 346, top + 314);
        view.Clock = BoosterSlotLook.Build(dialog.Panel, BoosterKind.Stopwatch, "Stopwatch", LevelAssets.StopwatchCommand, 734, top + 314);
        view.Magnet.Button.OnClick(view.OnMagnetClick);
        view.Clock.Button.OnClick(view.OnClockClick);
        return (view, dialog);
    }

    private static void AddPlainEnding((SelectBoosters View, Dialog Dialog) screen)
    {
        var (view, dialog) = screen;
        view.RouteEnterEvent.Bind(view.Node.Add(new SelectBoostersTracker()).OnRouteEnter);
        // OnPlayClickFailed is the handler of this ending too, not only of the one after a loss.
        view.PlayButton = AddPlayButton(view, dialog, "Play", 580, 104).OnClick(view.OnPlayClickFailed);

        // Inside a level, closing leads home and may start an interstitial, so the button counts as costly.
        view.CloseButton = dialog.CloseButton(view.OnCloseClick).Costly();
    }

    private static KitButton AddPlayButton(SelectBoosters view, Dialog dialog, string caption, float width, float size)
    {
        // Measured from the sheet's lower edge, so it fits each height: the middle is 133 above it
        // and half the button is 93, which leaves 40 free. The name stays "Play" even when the
        // caption is "Try again".
        var button = dialog.Panel.Button(null, 540, dialog.SheetBottom - 133, Tone.Green, width, 186).Named("Play")
            .WithCaption(caption, size).NeverGrey();
        // The heart joins the caption's parent, a stack that lays out its children, so its own
        // position can be 0, 0.
        var (heart, cost) = button.Caption.Node.Parent!.Heart(0, 0, 116, "-1");
        view.PowerSwitchImage = heart;
        view.PowerText = cost.Node;
        view.PlayableDirector = button.AddShake();
        return button;
    }
}
