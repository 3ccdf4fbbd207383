/*
 * Creates the celebration steps under one node of the home screen and returns the trigger that is
 * bound to the end of the entry. Most steps pair a controller with a provider, which holds the
 * catalog reference of a template, the load anchor and bindings from the template's track keys to
 * live nodes. AddTo collects the step nodes in order for the queue controller. Rings and bars are
 * made before their steps, because the bindings take their looks, bars and presenters.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Views.Home.Entrances;
using Vantrel.Game.Core;
using Vantrel.Game.Home;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Entrances;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>Puts the steps of the celebrations on the home screen, and tells each which of its parts to move.</summary>
internal sealed class HomeCelebrations
{
    private readonly HomeScreen _home;
    private readonly Node _steps;

    private HomeCelebrations(HomeScreen home)
    {
        _home = home;
        _steps = new Node("Steps", home.Root);
    }

    private Node Anchor => _home.LoadAnchor;

    public static CongratulationsTriggerController AddTo(HomeScreen home, EntranceLook pig, EntranceLook race)
    {
        var steps = new HomeCelebrations(home);
        var stars = ChestRing.AddTo(home.StarChest, CollectibleType.Star, CelebrationAssets.StarChestUpdated);
        var levels = ChestRing.AddTo(home.LevelChest, CollectibleType.Level, CelebrationAssets.LevelChestUpdated);
        // The queue gets the steps in this order, with a chest's or pack's fill ahead of its
        // opening.
        return steps.AddTrigger(
        [
            .. steps.AddStarChest(stars),
            .. steps.AddLevelChest(levels),
            .. steps.AddPack(PackBar.AddTo(home)),
            .. steps.AddPig(pig),
            .. steps.AddRace(race),
            steps.Step(new MagicHatCongratulationController { CompleteEvent = HomeAssets.HatDone }),
            steps.AddNewChest(stars.Look, levels.Look),
            steps.AddNextLevel(),
            steps.AddInteraction(),
        ]);
    }

    private CongratulationsTriggerController AddTrigger(List<Node> congratulations)
    {
        var queue = _steps.Add(new CongratulationPlayQueueController { Congratulations = congratulations });
        // A win reaches the queue through the receiver, while the end of the home screen's entry
        // reaches the trigger.
        _steps.Add(new CongratulationsReceiver()).WinEvent.Bind(queue.Congratulate);
        var trigger = _steps.Add(new CongratulationsTriggerController());
        _home.EntryEnded.Bind(trigger.OnCompleteSignalReceive);
        return trigger;
    }

    private Node[] AddStarChest(ChestRing chest)
    {
        var look = chest.Look;
        var fill = Step(new StarsCongratulationController());
        fill.Add(new StarsCongratulationProvider
        {
            Reference = CelebrationCatalog.Stars,
            LoadAnchor = Anchor,
            TimelineBindingProvider = Bind(fill, chest),
        });

        // The icon lies in the entrance's own scope, whose queues are never played, so the controller is given the home screen's scope.
        var open = look.Icon.Node.Add(new StarOpenCongratulationController
        {
            DependencyScope = _home.Scope,
            Image = look.Icon,
            Effect = Burst(look.Icon),
        }).Node;
        // Stands on the steps node and not beside its controller, because that one sits on the
        // icon in the entrance's scope. For the same reason the Controller and Icon keys both lead
        // to the icon's node here.
        _steps.Add(new StarsOpenCongratulationProvider
        {
            Reference = CelebrationCatalog.StarsOpen,
            LoadAnchor = Anchor,
            TimelineBindingProvider = Bind(open, chest),
            ProgressBar = chest.Bar,
        });
        return [fill, open];
    }

    private Node[] AddLevelChest(ChestRing chest)
    {
        var look = chest.Look;
        var fill = Step(new LevelChestCongratulationController());
        fill.Add(new LevelChestCongratulationProvider
        {
            Reference = CelebrationCatalog.LevelChest,
            LoadAnchor = Anchor,
            TimelineBindingProvider = Bind(fill, chest),
        });

        // This icon is in its entrance's scope too, so the scope is handed over as for the star
        // chest.
        var open = look.Icon.Node.Add(new LevelOpenCongratulationController
        {
            DependencyScope = _home.Scope,
            Image = look.Icon,
            Effect = Burst(look.Icon),
        }).Node;
        _steps.Add(new LevelOpenCongratulationProvider
        {
            Reference = CelebrationCatalog.LevelOpen,
            LoadAnchor = Anchor,
            TimelineBindingProvider = Bind(open, chest),
            ProgressBar = chest.Bar,
        });
        return [fill, open];
    }

    private Node[] AddPack(PackBar pack)
    {
        var fill = Step(new PackUnlockCongratulationController());
        // Wraps the bar's own presenter and is the one bound under PresenterReference, so it has
        // to exist before the bindings are made.
        var presenter = fill.Add(new PackUnlockCongratulationAnimationPresenter { PackProgressPresenter = pack.Presenter });
        var bindings = Bind(fill, pack.Bar.Node, pack.Icon, pack.Bar, presenter);
        fill.Add(new PackUnlockCongratulationProvider
        {
            Reference = CelebrationCatalog.PackUnlock,
            LoadAnchor = Anchor,
            TimelineBindingProvider = bindings,
        });

        // The two events are the ones that the buttons of PackOpenTemplate raise, so the taps
        // reach this controller without a reference between the two. As the step has its own node
        // under the steps, no scope is handed over.
        var open = Step(new PackOpenCongratulationController
        {
            Image = pack.Icon,
            Effect = Burst(pack.Icon),
            TapToOpenEvent = CelebrationAssets.PackTapToOpen,
            TapToContinueEvent = CelebrationAssets.PackTapToContinue,
        });
        open.Add(new PackOpenCongratulationProvider
        {
            Reference = CelebrationCatalog.PackOpen,
            SceneReference = CelebrationCatalog.PackScene,
            LoadAnchor = Anchor,
            TimelineBindingProvider = Bind(open, pack.Bar.Node, pack.Icon),
            ProgressBar = pack.Bar,
        });
        return [fill, open];
    }

    private Node[] AddPig(EntranceLook pig)
    {
        var fill = Step(new PigCongratulationController());
        var notice = Step(new PigBankOpenCongratulationController());
        // The ring serves as a progress bar within PigBankEntrance.FillRange. The bar component is
        // added to the ring here, so a second call for the same ring would add another.
        fill.Add(new PigBankCongratulationProvider
        {
            Reference = CelebrationCatalog.PigBank,
            LoadAnchor = Anchor,
            TimelineBindingProvider = Bind(fill, pig.Node, pig.Icon),
            ProgressBar = pig.Ring.Node.Add(new FillRangeProgressBar { ProgressImage = pig.Ring, FillRange = PigBankEntrance.FillRange }),
        });
        notice.Add(new PigBankOpenCongratulationProvider { Reference = CelebrationCatalog.PigBankOpen, LoadAnchor = Anchor });
        return [fill, notice];
    }

    private Node[] AddRace(EntranceLook race)
    {
        // Only this middle step has a provider; the offer and the finish have just a controller
        // with an event.
        var progress = Step(new MagicRaceProgressCongratulationController());
        progress.Add(new MagicRaceProgressCongratulationProvider
        {
            Reference = CelebrationCatalog.RaceProgress,
            LoadAnchor = Anchor,
            TimelineBindingProvider = Bind(progress, race.Node, race.Icon),
        });

        // One event completes both the offer and the finish step, because a finished race ends with the offer of the next.
        var done = CelebrationAssets.RaceDone;
        return
        [
            Step(new MagicRaceOpenCongratulationController { CompleteEvent = done }),
            progress,
            Step(new MagicRaceFinishCongratulationController { CompleteEvent = done }),
        ];
    }

    private Node AddNewChest(EntranceLook stars, EntranceLook levels)
    {
        // One controller serves both chests, but each chest gets its own bindings, because both
        // timelines of NewChestTemplate use the same keys for the entrance and the icon. A shared
        // provider would send both to one chest.
        var step = Step(new NewChestCongratulationController());
        step.Add(new NewChestCongratulationProvider
        {
            Reference = CelebrationCatalog.NewChest,
            LoadAnchor = Anchor,
            StarsChestTimelineBinding = Bind(step, stars.Node, stars.Icon),
            LevelChestTimelineBinding = Bind(step, levels.Node, levels.Icon),
        });
        return step;
    }

    private Node AddNextLevel()
    {
        var finish = new CongratulationFinishController();
        var step = Step(finish);
        // Two listeners hang on the show event: one pushes the panel, the other is the step's own
        // finish controller, kept in a variable for that.
        var shown = step.Add(new NextLevelPanelView()).ShowEvent;
        shown.Bind(step.Add(new NextLevelPanelController()).PushNextLevelPanel);
        shown.Bind(finish.OnNextLevelPanelShow);
        return step;
    }

    private Node AddInteraction() => Step(new CongratulationInteractiveController())
        .Add(new CongratulationInteractiveView { HomeViewCanvasGroup = _home.Content }).Node;

    /// <summary>
    /// The node takes its name from the run-time type, such as PigCongratulationController, and it
    /// is this node that goes into the queue.
    /// </summary>
    private Node Step(Component controller) => new Node(controller.GetType().Name, _steps).Add(controller).Node;

    /// <summary>
    /// The burst hangs beside the icon and not in it, so it does not take on the icon's own scale
    /// or movement. The icon must have a parent, or this throws.
    /// </summary>
    private static Node Burst(Image icon) =>
        icon.Node.Parent!.AddEffect(CoreAssets.StarBurst, active: false).With(burst => burst.Scale = 130).Node;

    private TimelineBindingProvider Bind(Node controller, ChestRing chest) =>
        Bind(controller, chest.Look.Node, chest.Look.Icon, chest.Bar, chest.Presenter);

    /// <summary>
    /// Steps without a bar or a presenter still get both reference entries, with null as the value.
    /// Each call adds a new provider to the steps node, so the bindings of different steps do not
    /// mix.
    /// </summary>
    private TimelineBindingProvider Bind(
        Node controller, Node entrance, Image icon, ProgressBar? bar = null, Component? presenter = null) =>
        _steps.Add(new TimelineBindingProvider
        {
            TrackBindings =
            [
                new(CelebrationParts.Controller, controller),
                new(CelebrationParts.Entrance, entrance),
                new(CelebrationParts.Icon, icon.Node),
            ],
            References = [new(ProgressFillAnimation.BarReference, bar), new(ChestAnimation.PresenterReference, presenter)],
        });
}
