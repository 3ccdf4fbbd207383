using Vantrel.Content.Views.Home.Celebrations;
using Vantrel.Content.Views.Home.Entrances;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Entrances;
using Vantrel.Game.Home.Entry;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Screens.HomePage;

namespace Vantrel.Content.Views.Home;

/// <summary>The home screen while it is built: its fixed parts, to which each feature adds its own.</summary>
public sealed class HomeScreen
{
    /// <summary>The height of the screen without the bottom bar.</summary>
    public const float PageHeight = 1740;

    private const float EntrySeconds = 0.6f;

    public static readonly Vector2 StarChestPlace = new(132, 600), LevelChestPlace = new(948, 600);

    private HomeScreen(Node root)
    {
        Root = root.AsScreen();
        View = root.Add(new HomeView());
        Content = root.Overlay("Content").Add(new Group());
        Pager = AddPager(Content.Node);
        Page = AddPage("HomePage");
        ShopPage = AddPage("ShopPage");
        HomeScenery.AddTo(Page);
        Entrances = Page.Overlay("Entrances");
        StarChest = Entrances.Entrance("Entrance-Chest-Star", "StarChest", "Stars", StarChestPlace.X, StarChestPlace.Y, Tone.Gold);
        LevelChest = Entrances.Entrance("Entrance-Chest-Level", "LevelChest", "Levels", LevelChestPlace.X, LevelChestPlace.Y, Tone.Green);
        PlayButton = AddPlayButton();
        TopRow = Page.Overlay("TopRow");
        LoadAnchor = root.Overlay("Celebrations").Overlay("LoadAnchor");
        EntryBindings = root.Add(new TimelineBindingProvider());
    }

    public Node Root { get; }

    public HomeView View { get; }

    /// <summary>The scope of the scene, which all flows of one visit share.</summary>
    public DependencyScope Scope => Root.GetAbove<DependencyScope>() ?? Root.Add(new DependencyScope());

    /// <summary>Switches input on and off for the pages and the bottom bar, independently of the router's group on the root.</summary>
    public Group Content { get; }

    public Rect Pager { get; }

    /// <summary>The home page. Positions on it are those of the screen.</summary>
    public Node Page { get; }

    public Node ShopPage { get; }

    public Node TopRow { get; }

    /// <summary>A layer of the page that fades in with the entry.</summary>
    public Node Entrances { get; }

    public EntranceLook StarChest { get; }

    public EntranceLook LevelChest { get; }

    public KitButton PlayButton { get; }

    /// <summary>Where celebrations are loaded: above the content and below the routed dialogs.</summary>
    public Node LoadAnchor { get; }

    /// <summary>The timeline that brings the screen in at every visit. Features add their own tracks to it.</summary>
    public Timeline Entry { get; } = new("Entry", EntrySeconds);

    public TimelineBindingProvider EntryBindings { get; }

    /// <summary>Raised when <see cref="Entry"/> ends. Its listeners run in the order in which the features are added.</summary>
    public GameEvent EntryEnded { get; } = new();

    public static void Register() => Assets.RegisterTemplate("Views/Home", Build);

    private static void Build(Node root)
    {
        var home = new HomeScreen(root);
        home.AddTopRow();
        ChestEntrances.AddTo(home);
        NoAdsEntrance.AddTo(home);
        root.Add(new MagicHatEntranceController { HomeView = home.View });

        var events = new EventEntrances(home);
        var celebrations = HomeCelebrations.AddTo(home, events.Pig, events.Race);
        BottomBar.AddTo(home);
        events.OfferRaceAfterEntry(celebrations.CongratulationsEvent);
        home.AddEntry();
    }

    /// <summary>
    /// The paging code puts the shop left of the home page, but the shop's tab is on the right. So the pager is mirrored, and each
    /// page is mirrored back, which makes the pages come in from the side of their tabs.
    /// </summary>
    private static Rect AddPager(Node content)
    {
        var mirror = content.Part("Pages", 540, PageHeight / 2, 1080, PageHeight);
        mirror.LocalScale = new Vector3(-1, 1, 1);
        return mirror.Overlay("Pager").Rect();
    }

    private Node AddPage(string name)
    {
        var page = Pager.Node.Overlay(name);
        page.LocalScale = new Vector3(-1, 1, 1);
        return page;
    }

    private KitButton AddPlayButton()
    {
        var holder = Page.Part("PlayEntry", 540, 1538, 600, 196);
        var button = holder.Button("Level", 300, 98, Tone.Green, 600, 196).Named("Play").OnClick(View.OnPlayClick);
        button.Caption.FontSize = 100;
        View.LevelText = button.WithCaption("1", 100).Caption;
        View.LevelText.Node.Parent!.Require<StackLayout>().Spacing = 36;
        View.PlayAnimator = button.Node.Add(StatePlayer.Looping(
            new Timeline(HomeView.PlayButtonState, 1.6f).On("").Scale((0, 1), (0.8f, 1.03f, Ease.InOutSine), (1.6f, 1, Ease.InOutSine))));
        var bounce = new Timeline("Bounce", 0.35f).On("").Scale((0, 1), (0.15f, 1.15f, Ease.OutQuad), (0.35f, 1, Ease.OutBack));
        holder.Add(new PlayButtonEnterView { PlayableDirector = holder.Add(new TimelinePlayer { Timeline = bounce }) });
        holder.Add(new PlayButtonEnterController());
        return button;
    }

    private void AddTopRow()
    {
        var gold = TopRow.GoldCounter(600, 98, clickable: true, width: 330);
        TopRow.RoundButton("Settings", 978, 100, Tone.Blue, 106, 0.68f).OnClick(View.OnSettingClick);
        TopRow.LivesBar(62, 98);
        View.PropsCollector = Collectors.AddTo(Root, gold.Icon.Node, PlayButton.Node);
    }

    private void AddEntry()
    {
        Entry.On(TopRow).OffsetY((0, 220), (0.45f, 0, Ease.OutBack))
            .On(Entrances).Alpha((0.1f, 0), (0.4f, 1))
            .On(PlayButton.Node.Parent!).Alpha((0.1f, 0), (0.4f, 1))
            .Signal<PlayButtonEnterController>(0.4f, controller => controller.Play())
            .Call(EntrySeconds, EntryEnded.Invoke);
        Root.Add(new HomeEnterView
        {
            PlayableDirector = Root.Add(new TimelinePlayer()),
            PlayableAsset = Entry,
            TimelineBindingProvider = EntryBindings,
        });
        Root.Add(new HomeEnterController());
    }
}
