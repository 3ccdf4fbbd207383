/*
 * Registers the parts that show one chest on an entrance.
 */
using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Home.ChestEntrances;

public static class HomeEntranceExtensions
{
    /// <summary>
    /// Scoped, because the interactor remembers its presenter and chest type: two entrances in one
    /// scope would overwrite each other's.
    /// </summary>
    public static IDependencyCollection AddHomeEntrance(this IDependencyCollection collection) => collection
        .AddScoped<ICollectChestInteractor, CollectChestInteractor>()
        .AddScoped<ICollectChestPresenter, CollectChestPresenter>()
        .AddScoped<CollectChestPresentation>();
}
