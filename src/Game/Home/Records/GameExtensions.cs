/*
 * Registers the interactors that record a won or lost level, and the gateway through which the
 * home screen reads that record.
 */
using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Home.Records;

/// <summary>The registrations of the level scene's flows.</summary>
public static class GameExtensions
{
    /// <summary>
    /// GameVictoryInteractor also needs IGameVictoryGateway, which LegacyProvider adds. The record
    /// gateway can be scoped because its record is static and outlives the scope.
    /// </summary>
    public static IDependencyCollection AddGameVictory(this IDependencyCollection collection) => collection
        .AddScoped<IGameVictoryInteractor, GameVictoryInteractor>()
        .AddScoped<IGameRecordGateway, GameRecordGateway>();

    public static IDependencyCollection AddGameGameFail(this IDependencyCollection collection) =>
        collection.AddScoped<IGameFailInteractor, GameFailInteractor>();
}
