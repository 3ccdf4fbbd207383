/*
 * Brings a running level to the moment that the address names. The address picks an action from a
 * table; the level scene is opened by its own preview, the host steps until the game has started,
 * and the action then works on that live game. The collecting actions share helpers that step the
 * host between items, while the others drive a view, an effect or a controller directly.
 */
using Vantrel.Content.Art.Shapes;
using Vantrel.Content.Kit;
using Vantrel.Content.Views.InLevel;
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;
using Vantrel.Game.LevelScene;
using Vantrel.Game.LevelScene.AdBreak;
using Vantrel.Game.LevelScene.StarFlights;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Rules;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Levels;

/// <summary>Moments of a running level, best seen as strips. "--combo N" chooses the combo.</summary>
internal sealed class LevelMomentPreview : Preview
{
    private const string Folder = "Moments/";

    private static readonly Dictionary<string, Action<Studio, IGame>> _moments = new()
    {
        [Folder + "Merge"] = Merge,
        [Folder + "Combo"] = Combo,
        [Folder + "Warning"] = (studio, game) => CollectKinds(studio, game, game.CollectionSlot.Capacity - 1),
        [Folder + "Victory"] = Win,
        [Folder + "PlainVictory"] = PlainVictory,
        [Folder + "HighLight"] = HighLight,
        [AdBreakView.Address] = OpenBreak,
    };

    protected override IEnumerable<string> Addresses => _moments.Keys;

    public override void Open(Studio studio)
    {
        For(SceneKeys.MainGame).Open(studio);
        var scene = Scenes.First<PlayConnector>()!;
        studio.Host.StepUntil(() => scene.Game is { IsStarted: true });
        // Set before the moment runs, so that an action can still replace it, as PlainVictory does
        // with 2.8.
        studio.Seconds = 1;
        _moments[studio.Address](studio, scene.Game!);
    }

    private static void Merge(Studio studio, IGame game)
    {
        // Three kinds lie in the slot first, one item of each. The second one's kind is then
        // collected twice more, 1 + 2 = 3, and no step follows the last item, so what it sets off
        // is still to come when this returns.
        CollectKinds(studio, game, 3);
        var kind = game.CollectionSlot.CreateSnapshot().ElementAt(1).Identifier;
        game.Collect(game.Collectables().First(item => item.Identifier == kind));
        studio.Host.Step(1);
        game.Collect(game.Collectables().First(item => item.Identifier == kind));
    }

    private static void CollectKinds(Studio studio, IGame game, int count)
    {
        // DistinctBy keeps one set for each kind and only its first item is collected, so the
        // items in the slot all differ.
        foreach (var kind in Sets(game).DistinctBy(set => set[0].Identifier).Take(count))
        {
            game.Collect(kind[0]);
            studio.Host.Step(0.4);
        }
    }

    /// <summary>
    /// The combo's last set is left out: the usual 5 collects four sets, and 1 or less collects
    /// none.
    /// </summary>
    private static void Combo(Studio studio, IGame game) => CollectSets(studio, game, studio.Options.Whole("combo", 5) - 1);

    private static void Win(Studio studio, IGame game) => CollectSets(studio, game, int.MaxValue);

    private static void CollectSets(Studio studio, IGame game, int count)
    {
        // Sets are worked out afresh in each round, because the round before has taken items away.
        // Victory ends the loop early, which is what Win relies on with its huge count.
        for (; count > 0 && !game.IsVictory; count--)
        {
            // When Sets is empty, only magic entities can be left, and those are collected
            // instead.
            foreach (var item in Sets(game).FirstOrDefault() ?? game.Collectables())
            {
                studio.Host.Step(0.3);
                game.Collect(item);
            }
        }
    }

    /// <summary>
    /// Chunks hold one kind each, and a kind's last chunk may be shorter than SetSize.
    /// </summary>
    private static IEnumerable<ICollectable[]> Sets(IGame game) =>
        game.Collectables().Where(item => item is not IMagicEntity).ByKind().SelectMany(kind => kind.Chunk(Level.SetSize));

    private static void PlainVictory(Studio studio, IGame game)
    {
        // The new stars borrow the shipped component's references and differ in their curves,
        // which are straight lines on both axes.
        var shipped = Scenes.First<VictoryStarsB>()!;
        var even = Curve.Linear(0, 0, 1, 1);
        shipped.Node.Add(new VictoryStars
        {
            GameStars = shipped.GameStars,
            StarPool = shipped.StarPool,
            StarsIcon = shipped.StarsIcon,
            TimerIcon = shipped.TimerIcon,
            MoveXCurve = even,
            MoveYCurve = even,
        }).Test();
        studio.Seconds = 2.8f;
    }

    private static void HighLight(Studio studio, IGame game)
    {
        // Both masks start fully transparent, each on a canvas of its own pass.
        Image Mask(DrawPass pass) => studio.AddCanvas(pass).Overlay("Mask").Add(new Image { Color = Palette.Dusk.WithAlpha(0) });

        var effect = new Node("HighLight")
            .Add(new HighLightEffect { PreviousMask = Mask(DrawPass.Collected), BlackMask = Mask(DrawPass.HighLight) });
        effect.Enable = true;
        Array.ForEach(Sets(game).First(), item => effect.SetHighLight(((Entity)item).Node));
        // Appended one after the other, so the items light up only once the mask is shown.
        Tweens.Sequence().Append(effect.ShowMask(0.3f)).Append(effect.ShowHighLight(0.3f));
    }

    private static void OpenBreak(Studio studio, IGame game)
    {
        // The flag and the insert data have to be in place before CheckShowPanel, which decides by
        // the controller's state.
        var controller = InsertScreenController.Instance!;
        controller.Data.Advertise = true;
        controller.TransitionInsertData(isActive: true, isMergeEnd: false, game);
        controller.CheckShowPanel();
    }
}
