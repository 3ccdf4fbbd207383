using Vantrel.Game.Home.PackProgress.Gateways;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.PackProgress;

public sealed record PackProgressResponse(int PlayerLevel, int LastPackLevel, int NextPackLevel);

/// <summary>Finds the player's place between two packs. A win that is still to be celebrated does not count yet.</summary>
public sealed class PackProgressInteractor(
    IPackProgressDataGateway packs, IPlayerLevelDataGateway player, ICongratulationsGateway congratulations, IGameRecordGateway records)
    : IPackProgressInteractor
{
    private IPackProgressPresenter? _presenter;

    public void LoadInitialData(IPackProgressPresenter presenter)
    {
        _presenter = presenter;
        UpdateProgress();
    }

    public void UpdateProgress()
    {
        var level = player.GetLevel() - (congratulations.IsUncelebratedWin(records.GetLastGameRecord()) ? 1 : 0);
        _presenter?.UpdateProgress(new(level, packs.GetLastPackLevel(level), packs.GetNextPackLevel(level)));
    }
}
