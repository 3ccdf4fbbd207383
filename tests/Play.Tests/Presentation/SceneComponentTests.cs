/*
 * Checks small components that react to messages, channels, states and variables. Two tests build
 * bare nodes in a headless host and step it by hand, and the last adds a component to a running
 * level.
 */
using Vantrel.Content.Kit;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.LevelScene;
using Vantrel.Game.LevelScene.Slots;
using Vantrel.Game.LevelScene.Utilities;
using Vantrel.Game.Model.Messages;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Presentation;

/// <summary>Components that scenes may use. Most are in none of the shipped ones.</summary>
public sealed class SceneComponentTests
{
    [Fact]
    public void Listeners_hear_only_while_enabled_and_a_switch_is_heard_at_once()
    {
        using var host = Host.Headless();
        // Hidden while the listeners are added, so that none hears anything before the loop first
        // enables the node.
        var node = new Node("Listeners").Hidden();
        var channel = Assets.Adopt(new BoolReactiveChannel { InitialValue = true });
        List<string> heard = [];
        node.Add(new GameOverListener()).OnGameOver.Bind(() => heard.Add("over"));
        node.Add(new GameResurrectionListener()).OnGameResurrection.Bind(() => heard.Add("revived"));
        var listener = node.Add(new BoolReactiveChannelListener { BoolReactiveChannel = channel });
        listener.TrueEvent.Bind(() => heard.Add("on"));
        listener.FalseEvent.Bind(() => heard.Add("off"));

        // The first round hears the channel's true on enabling, both messages, then the change to
        // false. The disabled round hears nothing. The third hears the standing false on enabling
        // and both messages, while setting false again adds no entry.
        foreach (var isActive in (bool[])[true, false, true])
        {
            node.SetActive(isActive);
            new GameOver(GameOverForm.TimeOut).Publish();
            new Resurrection(GameOverForm.TimeOut).Publish();
            channel.Value = false;
        }

        Assert.Equal(["on", "over", "revived", "off", "off", "over", "revived"], heard);
    }

    [Fact]
    public void A_state_sets_its_parameters_and_a_scale_follows_its_factor()
    {
        using var host = Host.Headless();
        var node = new Node("Figure");
        var factor = new FloatVariable { InitialValue = 2 };
        var change = new TBAnimatorParmChange
        {
            BoolEnter = [new("Busy", true)],
            BoolExit = [new("Busy", false)],
            IntExit = [new("Waves", 1)],
        };
        var player = node.Add(new StatePlayer
        {
            DefaultState = "Wave",
            States = [change.AddedTo(new(new Timeline("Wave", 1)) { Next = "Rest" }), new Timeline("Rest", 0)],
        });
        node.Add(new ScaleUpdater { FloatReference = new FloatReference { Variable = factor } });

        // Halfway through the one-second Wave only the enter change has been applied. The next
        // step passes its end, so Rest begins and the exit changes show.
        host.Step(0.5);
        Assert.Equal((true, 0, 2), (player.GetBool("Busy"), player.GetInt("Waves"), node.LocalScale.Y));

        factor.Value = 3;
        host.Step(1);
        Assert.Equal((false, 1, 3), (player.GetBool("Busy"), player.GetInt("Waves"), node.LocalScale.Y));
    }

    [Fact]
    public void An_item_that_is_turned_on_its_way_still_lands_upright()
    {
        using var game = Playthrough.InLevel();
        new Node("Turner").Add(new CollectRotationController());
        var item = game.Sets[0][0];

        // Stops in mid-flight, while the item is still turned well away from upright.
        game.Collect([item], pause: 0.15);
        Assert.InRange(item.Node.LocalAngles.Y, 90, 270);

        game.Run(0.2);
        // A W of 1 or -1 means no rotation, as a quaternion and its negative describe the same
        // one, hence the absolute value.
        Assert.InRange(Math.Abs(item.Node.LocalRotation.W), 0.999f, 1.001f);
    }
}
