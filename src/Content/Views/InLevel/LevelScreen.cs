/*
 * Builds the controls over the board for normal levels and for the tutorial. Both templates go
 * through Build, which creates the pause button, the plate with the level and the clock, the two
 * props and the view that ties them together. A normal level then adds the shop's lists, while the
 * tutorial hides what it doesn't need and adds a hint.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Logic;
using Vantrel.Game.Screens.Playing;
using Vantrel.Game.Session.Flights;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Content.Views.InLevel;

/// <summary>What lies over the board. The slot bar, the stars and the combo bar belong to the scene.</summary>
internal static class LevelScreen
{
    private const float PropsY = 1706;

    public static void Register()
    {
        Assets.RegisterTemplate("Views/MainGame", BuildLevel);
        Assets.RegisterTemplate("Views/GuideGameB", BuildTutorial);
    }

    private static void BuildLevel(Node root)
    {
        var view = Build(root);
        view.BundleValueAddedList = ShopAssets.ValuePacks;
        view.HomeList = ShopAssets.ShortList;
    }

    private static void BuildTutorial(Node root)
    {
        var view = Build(root);
        // The parts are hidden and not left out, because the view still holds references to them.
        // The cast gives the list a type: foreach offers none, and the elements are of different
        // classes.
        foreach (var unused in (Component[])[view.CountdownText, view.Magnifier.Button, view.Agitator.Button])
            unused.Node.Hidden();
        view.LevelText.FontSize = 72;
        // With the clock hidden, the level's text takes the middle of the plate, larger than
        // before and with its colour running to another.
        view.LevelText.RunningTo(Palette.TitleFoot).Rect.AnchoredPosition = new Vector2(0, 7);
        root.Bubble("Tap three of a kind to match them!", 540, 392, 880, 112);
    }

    private static MainGameView Build(Node root)
    {
        // Answers Escape as well, so the key pauses the level.
        var pause = root.AsScreen().RoundButton("Pause", 96, 108, Tone.Blue, 118).OnEscape();
        var head = root.Plate(540, 118, 380, 168, Tone.Violet, 48).Node;
        // The props stand 160 to either side of the middle. At 240 wide each, they leave a gap of
        // 80 between them.
        var magnifier = PropButton.Build(root, ItemNames.Magnifier, $"Lv.{UnlockLevels.Magnifier}", 380, PropsY);
        var agitator = PropButton.Build(root, ItemNames.Agitator, $"Lv.{UnlockLevels.Agitator}", 700, PropsY);
        var view = root.Add(new MainGameView
        {
            MagnifierCommand = LevelAssets.MagnifierCommand,
            AgitatorCommand = LevelAssets.AgitatorCommand,
            LevelText = head.Label("Level 1", 190, 35, 35, Tone.Violet).Within(300),
            CountdownText = head.Label("00:00", 190, 107, 74).RunningTo(Color.Hex(0xFFF3A8)).AsClock().Within(340).Named("Countdown"),
            Magnifier = magnifier,
            Agitator = agitator,
            MagnifierCollect = FlightTo(magnifier, root),
            AgitatorCollect = FlightTo(agitator, root),
        });
        // Bound last, since the handlers belong to a view that itself needs the finished buttons.
        pause.OnClick(view.OnPauseClick);
        magnifier.Button.OnClick(view.OnFindClick);
        agitator.Button.OnClick(view.OnAgitatorClick);
        return view;
    }

    /// <summary>
    /// Describes where a collected prop flies: to the button's node, shrinking or growing to the
    /// size of its icon. The size is read here, so the button must be fully built first.
    /// </summary>
    private static PropsCollect FlightTo(PropsButton button, Node root) => new()
    {
        Parent = root,
        Target = button.Button.Node,
        EndSizeDelta = button.IconImage.Rect.Size,
    };
}
