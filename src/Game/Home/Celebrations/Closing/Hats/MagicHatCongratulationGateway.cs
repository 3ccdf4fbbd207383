using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home.Celebrations.Closing.Hats;

public sealed class MagicHatCongratulationGateway : IMagicHatCongratulationGateway
{
    /// <summary>The level before which the hat is introduced.</summary>
    public const int HatLevel = 30;

    private readonly Player _player = Director.Instance.Store.Player;

    public int GetLevelId() => _player.MainGameLevel;

    public bool NeedCongratulation() => GetLevelId() == HatLevel;
}
