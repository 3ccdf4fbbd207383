/*
 * Compares the player's main level with the hat's unlock level; only an exact match counts, so a
 * player already past it gets no introduction.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home.Celebrations.Closing.Hats;

public sealed class MagicHatCongratulationGateway : IMagicHatCongratulationGateway
{
    private readonly Player _player = Director.Instance.Store.Player;

    public int GetLevelId() => _player.MainGameLevel;

    public bool NeedCongratulation() => GetLevelId() == UnlockLevels.WizardHat;
}
