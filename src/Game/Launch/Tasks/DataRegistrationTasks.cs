using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>An asset whose actions put another data table in the usual one's place.</summary>
public abstract class DataRegistrationTask : SettingsAsset
{
    /// <summary>Loads the table and registers it. If it is already loading, the call that started the load will register it.</summary>
    protected static async Task RegisterAsync<T>(AssetRef<T> reference) where T : class
    {
        if (reference.State != LoadState.Running)
            Database.Register(await reference.GetAsync());
    }
}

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
        var levels = LocalGroupUtils.IsExp14GroupB() ? Exp14GroupBLevelData : Exp14GroupALevelData;
        await Task.WhenAll(RegisterRefactorLevelDataAsync(levels), RegisterMagickTileDataAsync(ExpEntityData));
        Log.Info($"RegisterExpData 耗时{(long)TimeSpan.FromSeconds(Clock.RealTime - start).TotalMilliseconds}");
    }
}

/// <summary>Switches between the usual item catalogue and the one with the Easter eggs. Nothing in the game uses it.</summary>
public sealed class EsterEggsTask : DataRegistrationTask
{
    public required AssetRef<EntityData> DefalutEntityData { get; set; }

    public required AssetRef<EntityData> EsterEggsEntityData { get; set; }

    public void RegisterDefaultData() => RegisterEntityDataAsync(DefalutEntityData).Detach();

    public void RegisterEsterEggsEntityData() => RegisterEntityDataAsync(EsterEggsEntityData).Detach();

    public static Task RegisterEntityDataAsync(AssetRef<EntityData> reference) => RegisterAsync(reference);
}
