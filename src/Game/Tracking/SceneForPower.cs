namespace Vantrel.Game.Tracking;

/// <summary>Where lives were obtained or used. The members' names are sent as they are spelled.</summary>
public enum SceneForPower
{
    failure, interruption, iapBundle, chestLevel, chestLevelDouble, timeReplenish, gold, ad, gameStart, gameWin, newUser,
}
