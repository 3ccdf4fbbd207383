/*
 * RegisterExpData picks one of two level tables and loads it alongside the magic tiles,
 * registering both through the inherited RegisterAsync. It returns before they are registered,
 * whereas the static methods return a task to await.
 */
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Registers the magic tiles, and the level table of the player's group in the level-tuning experiment.</summary>
public sealed class MagicHatTask : DataRegistrationTask
{
    public required AssetRef<MagicTilesData> ExpEntityData { get; set; }

    public required AssetRef<LevelDataRefactor> Exp14GroupALevelData { get; set; }

    public required AssetRef<LevelDataRefactor> Exp14GroupBLevelData { get; set; }

    public void RegisterExpData() => RegisterExpDataAsync().Detach();

    public static Task RegisterMagickTileDataAsync(AssetRef<MagicTilesData> reference) => RegisterAsync(reference);

    public static Task RegisterRefactorLevelDataAsync(AssetRef<LevelDataRefactor> reference) => RegisterAsync(reference);

    private async Task RegisterExpDataAsync()
    {
        var start = Clock.RealTime;
        // The group is read once, at the call, so it has to be known by then. Anyone outside group
        // B gets the table of group A.
        var levels = LocalGroupUtils.IsExp14GroupB() ? Exp14GroupBLevelData : Exp14GroupALevelData;
        // Both loads overlap, so 300 ms and 500 ms log about 500, not 800.
        await Task.WhenAll(RegisterRefactorLevelDataAsync(levels), RegisterMagickTileDataAsync(ExpEntityData));
        Log.Info($"RegisterExpData 耗时{(long)TimeSpan.FromSeconds(Clock.RealTime - start).TotalMilliseconds}");
    }
}
