using Vantrel.Game.Core.Audio;
using static Vantrel.Game.Events.Race.Screens.RaceStandings;

namespace Vantrel.Game.Events.Race.Screens;

/// <summary>
/// The lanes of the progress page, and the animation that takes them from the earlier standings to the present ones.
/// The lists have one entry for each row, unless they say otherwise.
/// </summary>
public sealed class RaceTrack : Component
{
    private const float MoveSeconds = 0.5f;
    private const float ChestSeconds = 0.5f;
    private const float MedalBreakDelay = 0.1f;

    /// <summary>The local x at which a racer would reach the target.</summary>
    public float TrackLength { get; set; }

    /// <summary>The local x beyond the line, to which a finished racer flies.</summary>
    public float TrackEndPositionX { get; set; }

    public List<Text> RacerNameTexts { get; } = [];

    /// <summary>Despite their name, these show how many levels each racer has won.</summary>
    public List<Text> RacerRankTexts { get; } = [];

    public List<Node> RacerTransforms { get; } = [];

    public List<Image> RankPlaceImages { get; } = [];

    /// <summary>Each has the children "Place" and "TreasureChest".</summary>
    public List<Node> RankChests { get; } = [];

    /// <summary>The medals, by place.</summary>
    public IReadOnlyList<Sprite> RankPlaceSprites { get; set; } = [];

    /// <summary>The chests, by place.</summary>
    public IReadOnlyList<Sprite> ChestSprites { get; set; } = [];

    /// <summary>The burst of a medal; rows beyond the list take the last.</summary>
    public IReadOnlyList<AssetRef<Template>> RankPlaceParticleAssets { get; set; } = [];

    public void ShowPrevious(RaceStandings standings)
    {
        foreach (var (text, name) in RacerNameTexts.Zip(standings.Names))
            text.Value = name;

        foreach (var racer in OnTrack(standings.Racers))
        {
            var node = RacerTransforms[racer.Row];
            node.LocalPosition = node.LocalPosition with { X = PositionOf(racer.Previous, racer.Target) };
            node.SetActive(!racer.HadFinished);
            RacerRankTexts[racer.Row].Value = racer.Previous.ToString();
        }
    }

    /// <summary>The owls glide on, the medals of those who cross the line burst, and their chests slide in.</summary>
    public Sequence DoAdvance(RaceStandings standings)
    {
        var show = Tweens.Sequence();
        var byPlace = OnTrack(standings.ByPlace).ToArray();
        ShowMedals(byPlace);
        foreach (var racer in byPlace.Take(RankPlaceSprites.Count).Where(racer => racer.FinishesNow))
            show.AppendCallback(() => BreakMedal(racer.Row).Detach());
        if (byPlace.Any(racer => racer.Current > racer.Previous))
            show.AppendCallback(() => Sounder.Play("OwlMoving"));

        foreach (var racer in byPlace.Where(racer => !racer.HadFinished))
            show.Insert(0, DoMove(racer));
        if (standings.IsCompleted)
            show.AppendCallback(() => Sounder.Play("Cheer"));
        return show.Append(DoChests(byPlace));
    }

    private IEnumerable<Racer> OnTrack(IEnumerable<Racer> racers) => racers.Where(racer => racer.Row < RacerTransforms.Count);

    private float PositionOf(int count, int target) => count < target ? TrackLength * count / target : TrackEndPositionX;

    private void ShowMedals(Racer[] byPlace)
    {
        RankPlaceImages.ForEach(medal => medal.Enabled = false);
        foreach (var (racer, sprite) in byPlace.Zip(RankPlaceSprites))
        {
            RankPlaceImages[racer.Row].Sprite = sprite;
            RankPlaceImages[racer.Row].Enabled = !racer.HadFinished;
        }
    }

    private async Task BreakMedal(int row)
    {
        await Wait.Seconds(MedalBreakDelay, Token);
        var medal = RankPlaceImages[row];
        medal.Enabled = false;

        var template = await RankPlaceParticleAssets[Math.Min(row, RankPlaceParticleAssets.Count - 1)].GetAsync(Token);
        var burst = template.Instantiate(Node, active: false);
        burst.Position = medal.Node.Position;
        burst.SetActive(true);
    }

    private Sequence DoMove(Racer racer)
    {
        var node = RacerTransforms[racer.Row];
        var count = RacerRankTexts[racer.Row];
        return Tweens.Sequence()
            .Join(node.LocalMoveXTo(PositionOf(racer.Current, racer.Target), MoveSeconds))
            .Join(Tweens.To(racer.Previous, racer.Current, MoveSeconds, value => count.Value = value.ToString()))
            .AppendCallback(() => node.SetActive(!racer.HasFinished));
    }

    private Sequence DoChests(Racer[] byPlace)
    {
        var slides = Tweens.Sequence();
        RankChests.ForEach(chest => chest.SetActive(false));
        foreach (var (racer, chestSprite, medal) in byPlace.Where(racer => racer.HasFinished).Zip(ChestSprites, RankPlaceSprites))
        {
            var chest = RankChests[racer.Row];
            chest.Find("Place")!.Require<Image>().Sprite = medal;
            chest.Find("TreasureChest")!.Require<Image>().Sprite = chestSprite;
            chest.SetActive(true);
            if (racer.FinishesNow)
                slides.Join(SlideIn(chest.Rect()));
        }

        return slides;
    }

    private static Tween SlideIn(Rect chest) => chest.AnchoredMoveXTo(chest.AnchoredPosition.X + chest.Size.X, ChestSeconds).From();
}
