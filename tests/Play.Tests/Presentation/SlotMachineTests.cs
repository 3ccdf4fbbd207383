/*
 * Spins one slot machine twelve times and checks when each reel stops and which image then stands
 * in its window.
 */
using Vantrel.Content.Views.InLevel;
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Presentation;

public sealed class SlotMachineTests
{
    [Fact]
    public void The_reels_stop_one_after_another_on_their_targets_at_every_spin()
    {
        using var game = Playthrough.Start(new() { FirstScene = null });
        var canvas = new Node("Canvas").Add(new Canvas());
        var machine = Assets.Instantiate(SlotMachineView.Address, canvas.Node).GetBelow<SlotMachineBehaviour>()!;
        List<double> stops = [];
        // Added once for all spins, so the list is cleared before each of them.
        machine.SlotMachineRunners.ForEach(reel => reel.OnStopEvent.AddListener(() => stops.Add(Clock.Time)));

        for (var spin = 0; spin < 12; spin++)
        {
            stops.Clear();
            var start = Clock.Time;
            // The targets wrap around at six: spin 5 asks for 5, 5 and 0.
            machine.SetNextTargets([spin % 6, spin % 6, (spin + 1) % 6]);
            machine.Run();
            game.Run(1.2);

            Assert.Equal([0.5, 0.7, 0.9], stops.Select(time => Math.Round(time - start, 1)));
            // The image within half a unit of the centre is the visible one. Single fails if a
            // reel stops between two.
            var inWindows = machine.SlotMachineRunners
                .Select(reel => reel.ElementImages.Single(image => Math.Abs(image.Node.LocalPosition.Y) < 0.5f).Sprite);
            Assert.Equal(machine.GetSelectedSlotElements().Select(image => image.Sprite), inWindows);
        }
    }
}
