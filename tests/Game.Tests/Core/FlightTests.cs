/*
 * Follows coins and props as they fly across a canvas to a counter, and checks that the number
 * shown changes when they land. A flight is published as a message whose task ends once everything
 * has arrived, and the tests advance the playthrough by seconds to look at it on its way. Two
 * counts matter here: the player's profile, which is changed first, and the shown store, which
 * catches up on landing.
 */
using R3;
using Vantrel.Content.Views;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Session;
using Vantrel.Game.Session.Flights;
using Vantrel.Playtest;

namespace Vantrel.Game.Tests.Core;

public sealed class FlightTests : IDisposable
{
    private readonly Playthrough _game = Playthrough.Start(new() { FirstScene = null });
    private readonly Node _screen = new("Screen", new Node("Canvas").Add(new Canvas()).Node);
    private readonly Node _target;

    public FlightTests()
    {
        _target = new Node("Target", _screen);
        _target.Rect().AnchoredPosition = new Vector2(0, 800);
        Collectors.AddTo(_screen, goldIcon: _target, playButton: _target);
        // Lets the new nodes go through a run before any test measures their positions.
        _game.Run();
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(14, new[] { 2, 4, 6, 8, 10, 14 }, 6)]
    [InlineData(3, new[] { 3 }, 3)]
    public void Coins_raise_the_counter_by_exactly_the_reward_before_the_publisher_goes_on(int gold, int[] counts, int coins)
    {
        _game.Player.AddItem(ItemNames.GoldCoins, 100);
        var seen = new List<int>();
        var strays = 0;
        // The subscription first delivers the current count, which Skip drops. Each later change
        // must find a coin on the target at that moment, or it counts as a stray.
        _game.Shown.Gold.Count.Skip(1).Subscribe(count =>
        {
            seen.Add(count);
            strays += _screen.Children.Any(child => child.Name == "FlyingCoin" && IsOnTarget(child)) ? 0 : 1;
        });

        var flight = new AddPointsAsync(new Distribution(Distribution.Gold, gold, _screen.Position)).PublishAsync();
        _game.Run(0.6);
        Assert.Equal(coins, _screen.Children.Count(child => child is { Name: "FlyingCoin", ActiveSelf: true }));
        // All coins are out after 0.6 seconds, but none has landed, so the counter has not moved
        // yet.
        Assert.Empty(seen);
        _game.RunUntil(() => flight.IsCompletedSuccessfully, seconds: 1);

        Assert.Equal(counts, seen);
        Assert.True(strays == 0, $"{strays} coins counted without having reached the counter.");
        Assert.Equal(["GoldBurst", "GoldCoinCollect"], _game.Sounds);
        Assert.Equal(Vector3.One, _target.LocalScale);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_landed_prop_is_shown_exactly_as_the_profile_has_it(bool wasTakenOffTheShownCount)
    {
        _game.Player.AddItem(ItemNames.Magnet, 3);
        Director.Instance.SyncData();
        if (wasTakenOffTheShownCount)
            GameMixin.AddUIStorePatch([new(ItemNames.Magnet, 1)]);
        ReactStore.Store.Instance.ItemPatch.ApplyAll();
        Assert.Equal(wasTakenOffTheShownCount ? 2 : 3, _game.Shown.Magnet.Count.Value);

        var flights = Task.WhenAll(Fly(ItemNames.Magnet), Fly(ItemNames.Power));
        _game.RunUntil(() => _game.Sounds.Contains("item-claim"), seconds: 0.7);
        Assert.True(IsOnTarget(_screen.Find(ItemNames.Magnet)!), "The saucer has landed beside its button.");
        _game.RunUntil(() => flights.IsCompletedSuccessfully, seconds: 1.1);

        Assert.Equal(3, _game.Shown.Magnet.Count.Value);
        Assert.True(_screen.Require<PropsCollector>().IsNotWorking);
        Assert.Null(_screen.Find(ItemNames.Magnet));
    }

    [Fact]
    public void A_jump_lands_on_time_and_leaves_nothing_behind()
    {
        _game.Player.AddItem(ItemNames.Magnifier, 2);
        var children = _screen.ChildCount;
        var landed = 0;
        var collect = new PropsCollect { Parent = _screen, Target = _target, EndSizeDelta = new Vector2(100) };

        var jump = collect.DoJumpCollect(ItemNames.Magnifier, _screen.Position, new Vector2(200), 2,
            () => landed += _game.Shown.Magnifier.Count.Value);
        _game.Run(0.55);
        Assert.Equal(0, landed);
        _game.Run(0.2);
        Assert.Equal(2, landed);
        Assert.Contains("+2", _game.Texts);
        // The jump goes on for a while after the landing, and only at its end is the number of
        // children back to what it was.
        _game.Run(0.6);

        Assert.Equal((true, children), (jump.IsComplete, _screen.ChildCount));
    }

    private bool IsOnTarget(Node flying) => Vector3.Distance(flying.Position, _target.Position) < 0.01f;

    private Task Fly(string name) => new AddPropsAsync(new Distribution(name, 1, _screen.Position), new Vector2(120)).PublishAsync();
}
