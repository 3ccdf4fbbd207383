/*
 * Reads the progress of three chests from the route's query and plays it on three bars.
 * OnEnterQuery first puts each bar at its old value, then DoEnterAnimation fills it to the new
 * one, and ShowRest leaves the level and star bars at what remains after the filled chests. A
 * chest whose query gives no usable range is skipped at each of these steps. The buttons then lead
 * home or onward, using the star gain and chest flag that CheckNewChest has stored.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Screens.Leaving;

namespace Vantrel.Game.Screens.Chests;

/// <summary>Shows how far a won level has brought the next pack, the level chest and the star chest. Nothing in the game uses it.</summary>
public sealed class LevelClear : LevelEndView
{
    private const float FillSeconds = 0.8f;
    private const float HeightWithoutPack = 962;

    public required Text LevelTitle { get; set; }

    public required ProgressBar PackUnlock { get; set; }

    public required ProgressBar LevelChest { get; set; }

    public required ProgressBar StarChest { get; set; }

    public required Text PackProgress { get; set; }

    public required Text LevelProgress { get; set; }

    public required Text StarProgress { get; set; }

    public required Image LevelChestIconEffect { get; set; }

    public required Image StarChestIconEffect { get; set; }

    protected override void OnMock()
    {
        // These values take the level chest from 4 to its end at 5, and the stars from 300 to 2100
        // with 1000 a chest, which plays three star fills.
        Route.Query.Add(Core.Routing.Router.CreateQuery(
            ("LevelChestStart", 0), ("LevelChestEnd", 5), ("LevelChestFrom", 4), ("LevelChestTo", 5),
            ("StarChestStart", 0), ("StarChestEnd", 1000), ("StarChestFrom", 300), ("StarChestTo", 2100)));
        OnRouteEnterAsync().Detach();
    }

    protected override void OnEnterQuery()
    {
        // Stars and the choice made by ToNextStep stay at their defaults until this has run, so it
        // must precede any click.
        CheckNewChest();
        // A query without a pack start hides the pack's row and shrinks the panel to match.
        if (!Route.Query.TryGetInt(PackChestName + "Start", out _))
        {
            PackUnlock.Root.Node.Parent!.SetActive(false);
            Panel.Rect().SetHeight(HeightWithoutPack);
        }

        LevelTitle.Value = $"Level {LevelId} Clear";
        Send("common_progress_pv");
        SetChest(PackUnlock, PackProgress, PackChestName);
        SetChest(LevelChest, LevelProgress, LevelChestName);
        SetChest(StarChest, StarProgress, StarChestName);
    }

    private void SetChest(ProgressBar bar, Text text, string chestName)
    {
        if (Step(chestName) is { } step)
            ShowRest(bar, text, step, step.From, step.Start);
    }

    /// <summary>
    /// The HasBar check keeps the divisions and remainders by Length and End below from meeting a
    /// zero.
    /// </summary>
    private ChestStep? Step(string chestName) => ChestStep.Read(Route.Query, chestName) is { HasBar: true } step ? step : null;

    /// <summary>Shows what is left of a value after all the chests that it has filled.</summary>
    private static void ShowRest(ProgressBar bar, Text text, ChestStep step, int value, int start)
    {
        // The remainder empties a bar that is exactly full: a level chest from 0 to 5 at value 5
        // gives 5 % 5 = 0 and the text "0/5", while value 4 gives 0.8 and "4/5".
        bar.Progress = step.Share((value - start) % step.Length);
        text.Value = $"{value % step.End}/{step.End}";
    }

    protected override Tween DoEnterAnimation() => Tweens.Sequence()
        .Append(base.DoEnterAnimation())
        .Append(DoLevelChestFill(LevelChest, LevelProgress))
        .Join(DoPackFill(PackUnlock, PackProgress))
        .Join(DoStarChestFill(StarChest, StarProgress));

    /// <summary>
    /// A reached chest flashes after its fill, and only then does ShowRest reset the bar, so the
    /// full state is seen first.
    /// </summary>
    private Sequence DoLevelChestFill(ProgressBar bar, Text text) => Step(LevelChestName) is not { } step
        ? Tweens.Sequence()
        : DoFill(bar, text, step, step.Start)
            .Append(step.IsReached ? Animations.DoColorFill(LevelChestIconEffect) : null)
            .WhenCompleted(() => ShowRest(bar, text, step, step.To, step.Start));

    private Sequence? DoPackFill(ProgressBar bar, Text text) => Step(PackChestName) is { } step ? DoFill(bar, text, step, start: 0) : null;

    /// <summary>Fills the bar once for each chest that the stars reach. Each further fill starts as the full chest flashes.</summary>
    private Sequence? DoStarChestFill(ProgressBar bar, Text text)
    {
        if (Step(StarChestName) is not { } step)
            return null;

        var passes = Tweens.Sequence();
        // Taking 1 off keeps an exact multiple from adding an empty pass: with 1000 a chest, 2000
        // stars give 1999 / 1000 = 1, so passes 0 and 1, while 2100 give passes 0 to 2. Zero stars
        // still give one pass.
        for (var pass = 0; pass <= Math.Max(0, step.To - 1) / step.Length; pass++)
        {
            var reached = step.To - pass * step.Length;
            // Only the first pass starts from the old value. For 300 to 2100 the passes run from
            // 300, 0 and 0, and their targets are 2100, 1100 and 100.
            var stepOfPass = step with { From = pass == 0 ? step.From : 0, To = reached };
            passes.Insert(pass * FillSeconds, DoFill(bar, text, stepOfPass, start: 0, most: step.Length));
            if (reached >= step.Length)
                passes.Insert((pass + 1) * FillSeconds, Animations.DoColorFill(StarChestIconEffect));
        }

        return passes.WhenCompleted(() => ShowRest(bar, text, step, step.To, start: 0));
    }

    /// <summary>
    /// Bar and number share one duration, so they move together. The number stops at most, which
    /// holds a star pass aimed at 2100 to "1000/1000".
    /// </summary>
    private static Sequence DoFill(ProgressBar bar, Text text, ChestStep step, int start, int most = int.MaxValue) => Tweens.Sequence()
        .Append(bar.DoFill(step.Share(step.From - start), step.Share(step.To - start), FillSeconds))
        .Join(Tweens.To(step.From, Math.Min(most, step.To), FillSeconds, value => text.Value = $"{value}/{step.End}"));

    [Audio("Boo")]
    public void OnHomeClick() => Aspect.Run(this, () =>
    {
        Router.Back();
        DisableInteract();
        Send("common_progress_home");
        // The message takes Stars at the click, but only its Publish is handed on, to be called by
        // AfterInterstitial.
        LevelExits.AfterInterstitial("home_back", new ToHome(Stars, IsGivenUpGame: false).Publish);
    });

    [Audio("Boo")]
    public void OnNextClick() => Aspect.Run(this, () => ToNextStep("common_progress_next", "chest_next", "/LevelClear/SelectBoosters"));
}
