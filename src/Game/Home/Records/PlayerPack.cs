using Vantrel.Game.Core;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Game.Home.Records;

/// <summary>Whether a level has brought a pack, and the step that it makes on the pack bar.</summary>
public sealed record PlayerPack(bool IsUnlocked, int Progress);

/// <summary>Looks up in the level table whether a level brings a pack, and whether any is still to come.</summary>
public sealed class PlayerPackFactory
{
    private bool _newPack;

    private LevelData LevelData => field ??= Database.Resolve<LevelData>();

    public PlayerPack Create(int levelId)
    {
        var (unlockLevel, found) = LevelData.QueryNextUnpackLevel(levelId);
        if (found)
            _newPack = unlockLevel == levelId;
        return new PlayerPack(_newPack, found ? 1 : 0);
    }
}
