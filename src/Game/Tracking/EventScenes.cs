namespace Vantrel.Game.Tracking;

/// <summary>Where gold or props were obtained or spent. The members' names are sent as they are spelled.</summary>
public enum SceneForGetPropsAndGold
{
    iapCoin, iapBundle, piggyBank, chestStar, chestLevel, chestStarDouble, chestLevelDouble, magicRace, magicRaceDouble, ad,
    gold, shopFree, revive, lifeReplenish, buyGoldBundle, buyHint, buyShuffle, buyBoxAdder, buyBoosterUFO, buyBoosterExtraTime,
}

/// <summary>Where lives were obtained or used, sent in the same way.</summary>
public enum SceneForPower
{
    failure, interruption, iapBundle, chestLevel, chestLevelDouble, timeReplenish, gold, ad, gameStart, gameWin, newUser,
}
