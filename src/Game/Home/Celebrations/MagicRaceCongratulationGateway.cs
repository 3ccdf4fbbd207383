using Vantrel.Game.Core;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>The player's part in the saved race, as the three race steps ask for it.</summary>
public sealed record CongratulationMagicRace(bool IsJoined, bool IsFinished, bool IsRefused);

public interface IMagicRaceCongratulationGateway
{
    bool GetActivation();

    /// <summary>The visit that introduces the wizard hat shows nothing of the race.</summary>
    bool NeedMakeWayForMagicHat();

    CongratulationMagicRace GetCurrentMagicRace();
}

public sealed class MagicRaceCongratulationGateway : IMagicRaceCongratulationGateway
{
    private readonly MagicRaceConductor _conductor = Director.Instance.Store.MagicRaceConductor;
    private readonly Player _player = Director.Instance.Store.Player;

    public bool GetActivation() => _player.MainGameLevel >= UnlockLevels.MagicRace;

    public bool NeedMakeWayForMagicHat() => _player.MainGameLevel == UnlockLevels.WizardHat;

    public CongratulationMagicRace GetCurrentMagicRace() =>
        new(_conductor.IsJoined, _conductor.IsJoined && IsFinished(), UIPreferences.MagicRaceRefused);

    private bool IsFinished()
    {
        _conductor.UpdateTime();
        return _conductor.IsPlayerCompleted() || _conductor.IsTimeOut || _conductor.PreviewIsRankOut();
    }
}
