using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;

namespace Vantrel.Game.Events.Race.Entrance;

/// <summary>The words on the home screen's race button: a call to start, or the time left and the player's place.</summary>
public sealed class MagicRaceEntrance : Controller
{
    public required MagicRaceChannel Channel { get; set; }

    public required IReadOnlyList<Text> TitleTexts { get; set; }

    public required Text RankText { get; set; }

    /// <summary>The badge behind the player's place. It is shown only while the place is.</summary>
    public Graphic? RankBadge { get; set; }

    protected override IDisposable AddHandler() => Disposable.Combine(
        Channel.PlayerRank.SubscribeToText(RankText),
        Channel.RaceState.Subscribe(ShowState),
        Channel.RemainingTime.Where(_ => Channel.RaceState.Value == RaceState.Joined)
            .Subscribe(left => ShowTitle(MagicRaceChannel.FormatTime(left))));

    private void ShowState(RaceState state)
    {
        RankText.Enabled = state == RaceState.Joined;
        RankBadge?.Enabled = RankText.Enabled;
        if (state == RaceState.NoJoin)
            ShowTitle("Start Race!");
    }

    private void ShowTitle(string title)
    {
        foreach (var text in TitleTexts)
            text.Value = title;
    }
}
