using Vantrel.Content.Boosters;
using Vantrel.Content.Views.InLevel;
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Rules;
using Vantrel.Playtest;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>The fullest board while each skill fires in turn. The skills are set off directly, as a play has only one tile.</summary>
internal sealed class SkillBenchmark : IBenchmark
{
    private const double SkillSeconds = 3;

    public string Name => "skills";

    public void Run(Bench bench)
    {
        bench.Session.StartGame(beforeStart: FullestBoard.WriteProfile);
        bench.RunUntil(() => Scenes.Active.Address == SceneKeys.Home);
        Playthrough.CutToLevel();
        FullestBoard.AwaitStart(bench);

        // The first set out of a full box makes much of the pile slide, and runs much code for the first time. No skill is to blame for it.
        Measure(bench, "first_set", CollectSet);
        foreach (var tile in SlotMachineView.Symbols)
            Measure(bench, tile, game => Fire(game, tile));
    }

    private static void Measure(Bench bench, string name, Action<IGame> act)
    {
        bench.Run(SkillSeconds);
        act(Bench.Game!);
        Bench.Print($"{name}_p99_ms", Bench.Percentile(bench.Run(SkillSeconds).Select(frame => frame.Milliseconds), 99));
    }

    private static void CollectSet(IGame game)
    {
        foreach (var item in game.Collectables().ByKind().First(kind => kind.First() is not IMagicEntity).Take(Level.SetSize))
            game.Collect(item);
    }

    /// <summary>A skill shows at the end of the next merge, so an ordinary set is collected with it.</summary>
    private static void Fire(IGame game, string tile)
    {
        MagicTileComponent.MatchMagic(tile, game)();
        CollectSet(game);
        if (tile == MagicNames.BoxAdder)
            SkillSettings.Get<MagicTileEffectMessagePublisher>().PublishBoxAdder(new(0, -5, Canvas.Distance));
    }
}
