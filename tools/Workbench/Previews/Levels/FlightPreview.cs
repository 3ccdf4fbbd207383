/*
 * Catches rewards in flight, or the free toast, on a canvas of its own. Fly builds the counter and
 * the button that the rewards head for, then sends gold and a magnet by published messages and a
 * magnifier by a direct call. Open returns while they are still under way, and Darkroom then steps
 * the host to the moment of the picture.
 */
using Vantrel.Content.Art.Shapes;
using Vantrel.Content.Kit;
using Vantrel.Content.Views;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Session.Flights;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Levels;

/// <summary>Gold and props on their way to a counter and a button, and the free toast, which shows only when told to.</summary>
internal sealed class FlightPreview : Preview
{
    private const string Flights = "Samples/Flights";

    protected override IEnumerable<string> Addresses => [Flights, SharedTemplates.FreeToast];

    public override void Open(Studio studio)
    {
        studio.StartGame();
        studio.AddGround();
        studio.Seconds = 0.7f;
        var screen = studio.AddCanvas();
        if (studio.Address == Flights)
            Fly(screen);
        else
            Assets.Instantiate(SharedTemplates.FreeToast, screen).Require<OGUIToast>().Show();
    }

    private static void Fly(Node screen)
    {
        var gold = screen.Counter("GoldCoins", "0", 575, 98);
        // The "0" above is a first text; from here the counter follows the gold in the player's
        // store.
        ReactStore.Store.Instance.Player.Gold.Count.SubscribeToText(gold.Text);
        Collectors.AddTo(screen, gold.Icon.Node, screen.Button("Level 12", 540, 1540, Tone.Green).Node);
        var source = screen.Position;
        var size = new Vector2(160);
        // Detached and not awaited, because the host is stepped to the picture after Open has
        // returned.
        new AddPointsAsync(new Distribution(Distribution.Gold, 14, source)).PublishAsync().Detach();
        new AddPropsAsync(new Distribution(ItemNames.Magnet, 1, source), size).PublishAsync().Detach();
        // This prop has a target of its own and goes past the messages; it shrinks from 160 to 120
        // on the way, and nothing is left to do on landing.
        var magnifier = screen.RoundButton("Magnifier", 200, 1200, Tone.Blue, 200);
        new PropsCollect { Parent = screen, Target = magnifier.Node, EndSizeDelta = new Vector2(120) }
            .DoJumpCollect(ItemNames.Magnifier, source, size, 1, () => { });
    }
}
