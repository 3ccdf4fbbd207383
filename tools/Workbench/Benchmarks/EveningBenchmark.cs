using Vantrel.Desktop;
using Vantrel.Game.Ads;
using Vantrel.Game.Core;
using Vantrel.Playtest;
using Vantrel.Workbench.Verbs;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>
/// The longest frame at each moment that brings much onto the screen at once: a level begins, it is won, a new pack flies in, an advert
/// opens. Levels and adverts come twice, since what went smoothly once may stumble the next time.
/// </summary>
internal class EveningBenchmark : IBenchmark
{
    /// <summary>Its win brings a new pack.</summary>
    private const int Level = 10;

    /// <summary>By then the first start has computed everything but the new pack's close-ups.</summary>
    private const double SettlingSeconds = 10;

    public virtual string Name => "evening";

    public bool NeedsEmptyCache => true;

    public virtual PixelSize WindowSize => new(540, 960);

    public void Run(Bench bench)
    {
        bench.Session.StartGame(beforeStart: () => PreparedProfile.Write(Level, ProfileVerb.Endow));
        bench.RunUntil(() => Sight.Route == "/Home");
        bench.Run(SettlingSeconds);
        Play(bench, "first");
        Print("pack", ComeHome(bench));
        SeeAdvert(bench, "first");
        Play(bench, "second");
        ComeHome(bench);
        SeeAdvert(bench, "second");
    }

    private void Play(Bench bench, string time)
    {
        bench.LongestInSight(() => Tap("Play"), () => Scenes.Active.Address == SceneKeys.MainGame);
        Print($"{time}_level", bench.LongestInSight(Prompts.AnswerOne, () => Bench.Game is { IsStarted: true }));
        bench.WinLevel();
        Print($"{time}_victory", bench.LongestInSight(() => Tap("Claim"), () => Scenes.Active.Address == SceneKeys.Home));
    }

    private static double ComeHome(Bench bench) => bench.LongestInSight(Prompts.AnswerOne, () => Prompts.AreOver);

    private void SeeAdvert(Bench bench, string time)
    {
        var advert = Advertiser.Instance.RewardCheckAsync(Name);
        Print($"{time}_advert", bench.LongestInSight(() => Tap("CloseAd"), () => advert.IsCompleted));
    }

    private static void Tap(string button)
    {
        if (Sight.Find(button) is { } control)
            InputQueue.Current.Tap(Sight.Middle(control));
    }

    private void Print(string moment, double milliseconds) => Bench.Print($"{Name}_{moment}_ms", milliseconds);
}

/// <summary>In the window that the game chooses on a large screen, every picture is three and a half times as large.</summary>
internal sealed class LargeEveningBenchmark : EveningBenchmark
{
    public override string Name => "large_evening";

    public override PixelSize WindowSize => new(1008, 1792);
}
