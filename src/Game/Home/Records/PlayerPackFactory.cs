using Vantrel.Game.Core;
using Vantrel.Game.Home.Records.Entities;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Game.Home.Records;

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
