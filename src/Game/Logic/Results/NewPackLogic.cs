using Vantrel.Game.Core;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Screens.PackItems;

namespace Vantrel.Game.Logic.Results;

/// <summary>Has a new pack's toys made soon after the win that brings it, so that they are there when the home screen shows them.</summary>
public sealed class NewPackLogic : GameLogic
{
    /// <summary>By then the last merge is over and the stars have yet to fly, so a slow computer has little else to do.</summary>
    private const float QuietFromSeconds = 1;

    protected override void Join(IGame game) => game.On<Victory>(_ => PrepareToys(game.Level.Identifier).Detach());

    private static async Task PrepareToys(int levelId)
    {
        if (Database.Resolve<LevelData>().QueryMainLevel(levelId).Config.UnpackId is not (> 0 and var packId))
            return;
        await Wait.Seconds(QuietFromSeconds);
        await PackStage.Prepare(packId);
    }
}
