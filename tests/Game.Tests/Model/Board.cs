/*
 * Gives the model tests a playable game without the level scene. The constructor sets up the host,
 * tables, cube templates and box and subscribes to the messages; Prepare or Start then builds a
 * game for a level, and the helpers tap, revive and retry on it. Handlers for some messages move
 * or hide the items as the scene would, because the model relies on that being done. Dispose also
 * serves as a check, since it fails the test if errors were logged.
 */
using Vantrel.Content.Tables;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Playtest;

namespace Vantrel.Game.Tests.Model;

/// <summary>
/// The model on the shipped tables, in a real box with plain cubes for items. It plays the scene's part
/// (items fly into the bar, merge and are thrown back) and keeps the messages that were published.
/// </summary>
internal sealed class Board : IDisposable
{
    private readonly Playthrough? _wholeGame;
    /// <summary>
    /// Kept apart from Game because a tile game wraps it, and DisposeGame needs the inner one.
    /// </summary>
    private MainGame? _mainGame;

    /// <summary>Runs on a bare host of its own, unless a test that needs the game's experiments hands in the whole game.</summary>
    public Board(int seed = 1, Playthrough? wholeGame = null)
    {
        _wholeGame = wholeGame;
        Host = wholeGame?.Host ?? Host.Headless(new HeadlessOptions { Seed = seed });
        DataTables.Register();
        // Normal and magic items alike get a cube as their template, so the shipped tables can be
        // used without their art.
        ModelReference[] models =
            [.. Database.Resolve<EntityData>().EntityReferences, .. Database.Resolve<MagicEntityData>().EntityReferences];
        foreach (var model in models)
            Assets.RegisterTemplate(model.EntityAsset, Cube);
        BuildBox();
        Container = new Node("Items") { Position = new Vector3(0, 1.2f, 0) };
        Stage = new Stage(Container, buildAreaMaxLength: 3.5f, buildAreaMaxWidth: 3);

        Hear<Click>();
        Hear<InsertForTrack>();
        Hear<Insert>(FlyIntoBar);
        Hear<Victory>();
        Hear<GameOver>();
        Hear<LightingMessage>(message => Vanish(message.Targets));
        Hear<FireMessage>(message => Vanish(message.Targets));
        Hear<BoxCleanerMessage>(message => message.CleanedEntities.ToList().ForEach(Stage.AppearAgain));
    }

    public Host Host { get; }
    public Node Container { get; }
    public Stage Stage { get; }
    public MagicEntityFactory Tiles { get; } = new();
    public List<Message> Heard { get; } = [];
    /// <summary>
    /// Null until Prepare sets it, so Bar, InBox, Seconds and the other shortcuts that read it can
    /// be used only after that.
    /// </summary>
    public GameMode Game { get; set; } = null!;

    public ICollectionSlot Bar => Game.CollectionSlot;
    /// <summary>
    /// A fresh array at every read. A test can keep one as a picture of the board before a move.
    /// </summary>
    public NormalEntity[] InBox => [.. Game.Collectables().Cast<NormalEntity>()];
    public NormalEntity[][] Kinds => [.. InBox.ByKind().Select(kind => kind.ToArray())];
    public int Seconds => Game.GetComponent<ICountdown>()!.Time.Value;
    public ICombo Combo => Game.GetComponent<ICombo>()!;
    public int Stars => Game.GetComponent<IStars>()!.Stars.Value;

    public static void Cube(Node node)
    {
        node.Add<MeshRenderer>();
        node.Add(new BoxCollider { Size = new Vector3(0.7f) });
        node.Add<Body>();
    }

    private static void BuildBox()
    {
        // Five cubes with sides of 18, so their faces lie 9 from their centres. The floor's top is
        // at y = 0, and the walls leave x from -4.1 to 4.1 and z from -4.55 to 4.55. Such thick
        // blocks are hard for a falling item to pass through.
        Vector3[] blocks = [new(0, -9, 0), new(-13.1f, 8, 0), new(13.1f, 8, 0), new(0, 8, -13.55f), new(0, 8, 13.55f)];
        foreach (var place in blocks)
            new Node("Box") { Position = place }.Add(new BoxCollider { Size = new Vector3(18) });
    }

    private void Hear<T>(Action<T>? show = null) where T : Message => Broker.Default.Subscribe<T>(message =>
    {
        // Noted before the reaction runs, so messages that the reaction sets off come later in the
        // list.
        Heard.Add(message);
        show?.Invoke(message);
    });

    /// <summary>
    /// Puts the item under a holder at the bar and reports it as collected, then reports the match
    /// for the items that merge. MergeCollection is null when the insert completes no set.
    /// </summary>
    private static void FlyIntoBar(Insert insert)
    {
        insert.Entity.Node.SetParent(new Node("Holder") { Position = new Vector3(0, 2.1f, -5.7f) });
        ((ICollectable)insert.Entity).OnCollect(Vector3.Zero, 0.25f);
        foreach (var item in insert.MergeCollection ?? [])
            item.OnMatch(new Vector3(0, 2.1f, -5), 0.3f, 0, 3);
    }

    private static void Vanish(Node[] targets) => Array.ForEach(targets, target => target.SetActive(false));

    /// <summary>A game as the level scene puts it together, not yet created.</summary>
    public GameMode Prepare(int levelId, string? tile = null)
    {
        var level = LevelFactory.CreateMainLevel(levelId);
        var factory = new EntityFactory(levelId);
        _mainGame = new MainGame(level, Stage, Container, factory);
        if (tile is null)
            return Game = _mainGame;

        Tiles.SetMagicNames(tile);
        // The tile game wraps the main game and shares its container and entity factory. The
        // streak is passed as a function, so it is read when the game asks for it and not when it
        // is built.
        return Game = new MagicTilesGame(_mainGame, _mainGame, new MagicTilesLevel(level), Tiles, Container, factory)
        {
            WinStreak = () => Director.Instance.Store.Player.WizardHatStreak,
        };
    }

    public Board Start(int levelId, string? tile = null)
    {
        Finish(Prepare(levelId, tile).CreatAsync(CancellationToken.None));
        Game.Start();
        return this;
    }

    /// <summary>
    /// The task can only go on while the host steps, so waiting for it directly would hang.
    /// GetResult then throws the task's own exception instead of an AggregateException.
    /// </summary>
    public T Finish<T>(Task<T> task)
    {
        Host.StepUntil(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    public void Tap(params IEnumerable<NormalEntity> items)
    {
        // The items are fixed before the first click, because clicks change the board that a lazy
        // sequence may still be reading.
        foreach (var item in items.ToArray())
            Game.Click(item);
    }

    public void TapSet() => Tap(Kinds.First(kind => kind[0] is not MagicEntity).Take(3));

    public void TapTile() => Tap(InBox.OfType<MagicEntity>());

    /// <summary>Seven items, at most two of a kind.</summary>
    public void FillBar() => Tap(Kinds.SelectMany(kind => kind.Take(2)).Take(7));

    /// <summary>
    /// Searches what is still in the box, gives priority to what the bar holds and collects what it
    /// finds.
    /// </summary>
    public FindExecutor<ICollectable> Magnifier() => new(Game.Collectables)
    {
        PriorityCollection = Bar.CreateSnapshot(),
        ExecuteAction = found => found.ToList().ForEach(item => Game.Collect(item)),
    };

    /// <summary>
    /// Removes the cause of the loss before resuming: 60 more seconds if time ran out, otherwise
    /// the bar is emptied and its items return to the stage.
    /// </summary>
    public void Revive()
    {
        using var clean = new CleanOfBox(Bar.Contents, Bar.Return, Stage.AppearAgain);
        if (Seconds <= 0)
            Game.GetComponent<ICountdown>()!.AddExtraTime(60);
        else
            clean.Execute();
        Game.Resurrection();
    }

    public void PlayToVictory()
    {
        // The limit of 200 moves turns a game that cannot be won into a failed assertion instead
        // of an endless loop.
        for (var moves = 0; moves < 200 && !Game.IsVictory; moves++)
        {
            if (Game.IsFailed)
                Revive();
            Magnifier().Execute();
        }

        Assert.True(Game.IsVictory);
    }

    public void Retry()
    {
        // Heard is cleared last, so it then holds just what happens after the restart.
        Game.Reset();
        Game.Start();
        Heard.Clear();
    }

    public void DisposeGame() => _mainGame?.Dispose();

    public void Dispose()
    {
        // The errors are fetched while the host still exists but asserted after it is disposed, so
        // a failing test does not leave its host behind.
        var errors = Log.Errors;
        (_wholeGame as IDisposable ?? Host).Dispose();
        Assert.Empty(errors);
    }
}
