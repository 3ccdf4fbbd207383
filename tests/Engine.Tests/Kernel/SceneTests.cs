/*
 * Checks how scenes replace each other and how nodes, templates and pools are created, destroyed
 * and reused. Each test has its own headless host, and recorders write their hooks into _calls,
 * which shows the order of events across nodes. A load or an asynchronous instantiation gets on
 * when Step runs a frame, whereas activating a loaded scene takes effect within the call.
 */
namespace Vantrel.Engine.Tests.Kernel;

public sealed class SceneTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly List<string> _calls = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_old_scene_runs_until_activation_and_is_gone_before_the_new_one_is_created()
    {
        Scenes.Register("Scenes/Old", root => new Node("Old", root).Add(new Recorder("old", _calls)));
        Scenes.Register("Scenes/New", _ =>
        {
            var parent = new Node("Parent");
            // The child gets its recorder before the parent does, yet parent.create is expected
            // first: the hooks follow the tree and not the order of adding.
            new Node("Child", parent).Add(new Recorder("child", _calls));
            parent.Add(new Recorder("parent", _calls));
        });
        _host.Start("Scenes/Old");
        var kept = new Node("Inner", new Node("Kept"));
        // Called on the inner node, this must keep its parent too, for the node is later found as
        // "Kept/Inner".
        kept.KeepAcrossScenes();
        Scenes.Changed.AddListener((from, to) => _calls.Add($"{from}>{to}"));

        var load = Scenes.Load("Scenes/New", activate: false);
        _host.Step(0.1);
        // Loaded but not activated: the change is still under way and only the old scene's hooks
        // have run.
        Assert.True(load.Loaded.IsCompletedSuccessfully && Scenes.IsChanging);
        Assert.All(_calls, call => Assert.StartsWith("old.", call));
        _calls.Clear();
        // No Step follows, so the whole exchange must happen inside Activate, with the old scene
        // destroyed before the first new hook.
        load.Activate().Detach();

        Assert.Equal(["old.disable", "old.destroy", "parent.create", "child.create", "parent.enable", "child.enable", "Old>New"], _calls);
        Assert.Same(kept, Scenes.Find("Kept/Inner"));
        Assert.False(Scenes.IsChanging);
    }

    [Fact]
    public void A_scene_that_cannot_be_built_fails_its_load_and_leaves_the_old_one_running()
    {
        Scenes.Register("Scenes/Broken", _ => throw new InvalidOperationException());
        var old = new Node("Old");

        var load = Scenes.Load("Scenes/Broken");
        _host.Step(0.1);

        Assert.True(load.Loaded.IsFaulted);
        Assert.True(old.ActiveInHierarchy);
        Assert.False(Scenes.IsChanging);
    }

    [Fact]
    public void A_node_that_destroys_itself_at_creation_skips_its_other_hooks()
    {
        Assets.RegisterTemplate("Twin", root =>
        {
            // The node is destroyed in the middle of its first create hook. The second recorder
            // was never created, so it must not hear of the destruction either.
            root.Add(new Recorder("first", _calls) { Created = root.Destroy });
            root.Add(new Recorder("second", _calls));
        });

        var twin = Assets.Instantiate("Twin");
        _host.Step();

        Assert.Equal(["first.create", "first.destroy"], _calls);
        Assert.False(twin.Alive());
    }

    [Fact]
    public void A_destroyed_node_keeps_its_last_values_and_ignores_writes()
    {
        var parent = new Node("Parent") { Position = Vector3.UnitX };
        var node = new Node("Child", parent) { LocalPosition = Vector3.UnitY };
        // The token is taken while the component is alive, to see that destroying the node cancels
        // it.
        var token = node.Add(new Recorder("child", _calls)).Token;

        node.Destroy();
        node.LocalPosition = Vector3.Zero;

        // (1, 0, 0) of the parent plus (0, 1, 0) of the child. Had the late write counted, this
        // would be (1, 0, 0).
        Assert.Equal(new Vector3(1, 1, 0), node.Position);
        Assert.True(token.IsCancellationRequested);
        Assert.Null(node.Get<Recorder>());
        Assert.Equal(0, parent.ChildCount);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void Re_parenting_keeps_the_world_pose_also_below_a_flat_panel(float depthScale)
    {
        var parent = new Node("Parent") { Position = new(1, 2, 0), LocalAngles = new(0, 0, 90), LocalScale = new(2, 2, depthScale) };
        var node = new Node("Node") { Position = new(3, 4, 0), LocalAngles = new(10, 20, 30) };

        node.SetParent(parent);

        Assert.True(Vector3.Distance(new(3, 4, 0), node.Position) < 1e-4f);
        Assert.True(Vector3.Distance(new(10, 20, 30), node.WorldAngles) < 1e-2f);
        // World scale 1 below a parent of scale 2 needs 0.5. In depth it is 1 / 1 = 1, and below a
        // flat parent, where the division by 0 has no result, 1 is expected as well.
        Assert.Equal(new Vector3(0.5f, 0.5f, 1), node.LocalScale);
    }

    [Fact]
    public void A_cancelled_instantiation_leaves_nothing_behind()
    {
        Assets.RegisterTemplate("Thing", _ => { });
        var parent = new Node("Parent");
        using var source = new CancellationTokenSource();
        Assets.InstantiateAsync("Thing", parent, token: source.Token).Detach();

        source.Cancel();
        _host.Step(0.1);

        Assert.Equal(0, parent.ChildCount);
        // The cancelled task was detached, and its cancellation must not be logged as an error.
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void A_pool_hides_what_is_returned_and_lends_it_again()
    {
        using var pool = new Pool(new Template("Spark", _ => { }), new Node("Sparks"));
        var spark = pool.Rent();

        pool.Return(spark);

        Assert.False(spark.ActiveSelf);
        Assert.Same(spark, pool.Rent());
    }

    [Fact]
    public void A_second_copy_cannot_start_on_the_same_data_folder()
    {
        _host.Dispose();
        var folder = Directory.CreateTempSubdirectory();
        // The test holds the lock file open without sharing, as a running copy would, so the host
        // cannot open it.
        using (File.Open(Path.Combine(folder.FullName, ".lock"), FileMode.Create, FileAccess.ReadWrite, FileShare.None))
        {
            var refusal = Assert.Throws<CannotStartException>(() => Host.Headless(new() { DataDirectory = folder.FullName }));
            Assert.Contains("already running", refusal.Message);
        }

        folder.Delete(recursive: true);
    }
}
