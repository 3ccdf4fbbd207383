/*
 * Builds the two dialogs of the race: the offer, and the page that shows progress. Both methods
 * follow one path: draw the panel, add the view component that takes its parts, then attach the
 * view's methods to the buttons, which therefore have to come after the view. Both add a hidden
 * hint through AddHint and pass the view's completion event on to the shared RaceDone channel. The
 * progress page leaves the track itself to RaceLanes.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Events.Race.Screens;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Model.Race;

namespace Vantrel.Content.Views.Events;

/// <summary>The offer of a race, and the page that shows how it stands.</summary>
internal static class RaceDialogs
{
    private const string Title = "Magic Race";

    public static void BuildOffer(Node root)
    {
        var dialog = root.Dialog(Title, height: 1110, top: 390);
        var panel = dialog.Panel;
        panel.Picture("RaceOffer", 540, 784, 800);
        var view = root.Add(new MagicRaceOpen
        {
            Panel = panel,
            MagicRaceChannel = CoreAssets.MagicRace,
            DescriptionText = panel.Paragraph(MagicRaceOpen.FirstDescription, 540, 1118, 780, 170, 50),
        });
        panel.Button("Start", 540, 1326, Tone.Green).OnClick(view.OnPlayClick);
        dialog.CloseButton(view.OnCloseClick);
        const string Plea = "Don't miss the race!\nGreat rewards are waiting!";
        view.RetainTips = AddHint(panel, Plea, new(620, 250), new(800, 190), tip: new(960, 372));
        view.RetainTips.Node.GetBelow<Image>()!.CatchesTaps = true;
        view.ProgressCompleteEvent.Bind(CelebrationAssets.RaceDone.Raise);
    }

    public static void BuildProgress(Node root)
    {
        var dialog = root.Dialog(Title, height: 1470, top: 210, width: 1000);
        var panel = dialog.Panel;
        var timer = panel.Counter("Stopwatch", "00:00:00", 550, 412, 330, solid: true);
        var view = root.Add(new MagicRaceProgress
        {
            Panel = panel,
            MagicRaceChannel = CoreAssets.MagicRace,
            TimerText = timer.Text.AsClock(),
        });
        // Set after the initializer because the track needs the view's own OnClaimClick, which
        // exists only once the view does.
        view.RaceTrack = RaceLanes.Build(panel, top: 486, view.OnClaimClick);
        panel.RoundButton("Help", 944, 410, Tone.Blue, 88).OnClick(view.OnTipsClick);
        panel.Button("OK", 540, 1520, Tone.Green, 560, 156).OnClick(view.OnOkClick).OnEscape();
        // The number of levels follows MagicRaceConductor.Target, but "first three" is plain text
        // and must be kept in step with RaceLanes.Chests by hand.
        var rules = $"Win {MagicRaceConductor.Target} levels before the time runs out. The first three to finish win a chest!";
        view.Tips = AddHint(panel, rules, new(600, 604), new(820, 210), tip: new(944, 468));
        view.Tips.Node.GetBelow<Image>()!.Node.Add(new Button()).OnClick(view.OnTipsContentClick);
        view.ProgressCompleteEvent.Bind(CelebrationAssets.RaceDone.Raise);
    }

    /// <summary>A bubble that grows out of the tip of its tail.</summary>
    private static Group AddHint(Node panel, string text, Vector2 centre, Vector2 size, Vector2 tip)
    {
        // The node sits on the tip, so scaling it keeps the tip in place. For the progress page,
        // centre (600, 604) minus tip (944, 468) gives offset (-344, 136): the bubble lies below,
        // its tail points up, and a tailOffset of 344 brings the tail back to the tip.
        var hint = panel.Part("Tips", tip.X, tip.Y);
        var offset = centre - tip;
        hint.Bubble(text, offset.X, offset.Y, size.X, size.Y, tailOffset: -offset.X, pointsUp: offset.Y > 0).Text.FontSize = 46;
        return hint.Hidden().Add(new Group());
    }
}
