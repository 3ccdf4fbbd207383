/*
 * Maps the interfaces of the home screen's flows to their implementations, with one extension
 * method for each flow. Each method hands the collection back, so the calls chain, as
 * HomeUISceneDependencyManager.Init does. Registrations are scoped, so that the objects of a flow
 * share instances within one scope, except for two singletons, ICongratulationsGateway and
 * GameRecord. Presentations and provisions are registered under their own class, without an
 * interface. Some flows need services that another method registers, so those have to be in the
 * collection before the flow is resolved.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Entry;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home;

/// <summary>The registrations of the home screen's flows.</summary>
public static class HomeExtensions
{
    /// <summary>
    /// The presentation is scoped like the presenter, so whoever resolves it in the same scope gets
    /// the instance that the presenter has.
    /// </summary>
    public static IDependencyCollection AddHomeEnter(this IDependencyCollection collection) => collection
        .AddScoped<IHomeEnterInteractor, HomeEnterInteractor>()
        .AddScoped<IHomeEnterPresenter, HomeEnterPresenter>()
        .AddScoped<HomeEnterPresentation>();

    /// <summary>
    /// HomeUISceneDependencyManager leaves this flow out of its chain, so the scene that shows the
    /// home screen alone does not get it from there.
    /// </summary>
    public static IDependencyCollection AddHomePlayButtonEnter(this IDependencyCollection collection) => collection
        .AddScoped<IPlayButtonEnterInteractor, PlayButtonEnterInteractor>()
        .AddScoped<IPlayButtonEnterGateway, PlayButtonEnterGateway>()
        .AddScoped<IPlayButtonEnterPresenter, PlayButtonEnterPresenter>()
        .AddScoped<PlayButtonEnterPresentation>();

    /// <summary>
    /// PackProgressInteractor also takes ICongratulationsGateway, from
    /// AddHomeCongratulationTrigger, and IGameRecordGateway, from GameExtensions.AddGameVictory.
    /// Without both it cannot be constructed. PackProgressPresenter writes the scoped presentation
    /// that the bar's views subscribe to, so they must share a scope.
    /// </summary>
    public static IDependencyCollection AddHomePackProgress(this IDependencyCollection collection) => collection
        .AddScoped<IPackProgressInteractor, PackProgressInteractor>()
        .AddScoped<IPackProgressPresenter, PackProgressPresenter>()
        .AddScoped<PackProgressPresentation>()
        .AddScoped<IPackProgressDataGateway, PackProgressDatabase>()
        .AddScoped<IPlayerLevelDataGateway, PlayerLevelDatabase>();

    /// <summary>
    /// The gateway must be a singleton because it keeps the last celebrated id in a plain field. A
    /// new one for each scope would start at 0 again, so after the win with id 3 was celebrated,
    /// IsUncelebratedWin would compare 3 with 0 and report the win as new.
    /// </summary>
    public static IDependencyCollection AddHomeCongratulationTrigger(this IDependencyCollection collection) => collection
        .AddScoped<ICongratulationsInteractor, CongratulationsInteractor>()
        .AddSingleton<ICongratulationsGateway, CongratulationsGateway>()
        .AddScoped<ICongratulationsTrigger, CongratulationsTrigger>()
        .AddScoped<CongratulationsChannel>();

    /// <summary>
    /// PlanQueue is scoped, so everything in one scope that asks for it works on the same queue,
    /// and another scope starts with its own.
    /// </summary>
    public static IDependencyCollection AddHomeCongratulationPlayQueue(this IDependencyCollection collection) => collection
        .AddScoped<PlanQueue>()
        .AddScoped<ICongratulationPlayQueueInteractor, CongratulationPlayQueueInteractor>()
        .AddScoped<ICongratulationPlayQueueGateway, CongratulationPlayQueueGateway>();

    /// <summary>
    /// This flow has no gateway or loader of its own, only the interactor, its presenter and the
    /// presentation.
    /// </summary>
    public static IDependencyCollection AddHomeCongratulationInteractive(this IDependencyCollection collection) => collection
        .AddScoped<ICongratulationInteractiveInteractor, CongratulationInteractiveInteractor>()
        .AddScoped<ICongratulationInteractivePresenter, CongratulationInteractivePresenter>()
        .AddScoped<CongratulationInteractivePresentation>();

    /// <summary>
    /// Only the interactor is registered, so a presenter or gateway that it asks for has to come
    /// from another registration.
    /// </summary>
    public static IDependencyCollection AddHomePlayButtonCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IPlayButtonCongratulationInteractor, PlayButtonCongratulationInteractor>();

    /// <summary>
    /// The GameRecord singleton is what a request for the class itself yields. The record of the
    /// last level is a different matter: GameRecordGateway holds it in a static field, and it is
    /// read through IGameRecordGateway.
    /// </summary>
    public static IDependencyCollection AddHomeStarsCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IStarsCongratulationInteractor, StarsCongratulationInteractor>()
        .AddScoped<IStarsCongratulationPresenter, StarsCongratulationPresenter>()
        .AddScoped<StarsCongratulationPresentation>()
        .AddScoped<IStarsCongratulationGateway, StarsCongratulationGateway>()
        .AddSingleton<GameRecord>()
        .AddScoped<IStarsCongratulationLoader, StarsCongratulationLoader>()
        .AddScoped<StarsCongratulationProvision>();

    /// <summary>
    /// The gateway and the presentation go by ChestOpen while the rest goes by StarsOpen, so a
    /// search for one name alone misses half of the flow.
    /// </summary>
    public static IDependencyCollection AddHomeStarsOpenCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IStarsOpenCongratulationInteractor, StarsOpenCongratulationInteractor>()
        .AddScoped<IStarsOpenCongratulationPresenter, StarsOpenCongratulationPresenter>()
        .AddScoped<IChestOpenCongratulationGateway, ChestOpenCongratulationGateway>()
        .AddScoped<IStarsOpenCongratulationLoader, StarsOpenCongratulationLoader>()
        .AddScoped<ChestOpenCongratulationPresentation>()
        .AddScoped<StarsOpenCongratulationProvision>();

    /// <summary>
    /// Lives apart from AddHomeLevelOpenCongratulation, which registers no gateway, so a scene that
    /// wants both flows calls both methods.
    /// </summary>
    public static IDependencyCollection AddHomeLevelChestCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<ILevelChestCongratulationInteractor, LevelChestCongratulationInteractor>()
        .AddScoped<ILevelChestCongratulationGateway, LevelChestCongratulationGateway>()
        .AddScoped<ILevelChestCongratulationPresenter, LevelChestCongratulationPresenter>()
        .AddScoped<LevelChestCongratulationPresentation>()
        .AddScoped<LevelChestCongratulationProvision>()
        .AddScoped<ILevelChestCongratulationLoader, LevelChestCongratulationLoader>();

    /// <summary>
    /// No presentation is registered here, unlike in the level chest flow, so one that the
    /// presenter asks for must come from elsewhere.
    /// </summary>
    public static IDependencyCollection AddHomeLevelOpenCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<ILevelOpenCongratulationInteractor, LevelOpenCongratulationInteractor>()
        .AddScoped<ILevelOpenCongratulationPresenter, LevelOpenCongratulationPresenter>()
        .AddScoped<ILevelOpenCongratulationLoader, LevelOpenCongratulationLoader>()
        .AddScoped<LevelOpenCongratulationProvision>();

    /// <summary>
    /// Registers no gateway; the one for packs, IPackCongratulationGateway, is added by
    /// AddHomePackOpenCongratulation.
    /// </summary>
    public static IDependencyCollection AddHomePackUnlockCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IPackUnlockCongratulationInteractor, PackUnlockCongratulationInteractor>()
        .AddScoped<IPackUnlockCongratulationPresenter, PackUnlockCongratulationPresenter>()
        .AddScoped<PackUnlockCongratulationPresentation>()
        .AddScoped<IPackUnlockCongratulationLoader, PackUnlockCongratulationLoader>()
        .AddScoped<PackUnlockCongratulationProvision>();

    /// <summary>
    /// Brings IPackCongratulationGateway along, so leaving this call out also takes that gateway
    /// from any other flow that resolves it.
    /// </summary>
    public static IDependencyCollection AddHomePackOpenCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IPackOpenCongratulationInteractor, PackOpenCongratulationInteractor>()
        .AddScoped<IPackCongratulationGateway, PackCongratulationGateway>()
        .AddScoped<IPackOpenCongratulationPresenter, PackOpenCongratulationPresenter>()
        .AddScoped<PackOpenCongratulationPresentation>()
        .AddScoped<IPackOpenCongratulationLoader, PackOpenCongratulationLoader>()
        .AddScoped<PackOpenCongratulationProvision>();

    /// <summary>
    /// Covers three steps, open, progress and finish, but only progress gets a presenter here.
    /// IMagicRaceFinishCongratulationPresenter has to be registered separately, as
    /// HomeUISceneDependencyManager does with a presenter whose Show does nothing.
    /// </summary>
    public static IDependencyCollection AddHomeMagicRaceCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IMagicRaceOpenCongratulationInteractor, MagicRaceOpenCongratulationInteractor>()
        .AddScoped<IMagicRaceProgressCongratulationInteractor, MagicRaceProgressCongratulationInteractor>()
        .AddScoped<IMagicRaceProgressCongratulationPresenter, MagicRaceProgressCongratulationPresenter>()
        .AddScoped<MagicRaceProgressCongratulationPresentation>()
        .AddScoped<IMagicRaceProgressCongratulationLoader, MagicRaceProgressCongratulationLoader>()
        .AddScoped<MagicRaceProgressCongratulationProvision>()
        .AddScoped<IMagicRaceFinishCongratulationInteractor, MagicRaceFinishCongratulationInteractor>();

    /// <summary>
    /// As with the play button's celebration, the interactor comes alone, and its other needs must
    /// be met by the rest of the collection.
    /// </summary>
    public static IDependencyCollection AddHomeMagicHatCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IMagicHatCongratulationInteractor, MagicHatCongratulationInteractor>();

    /// <summary>
    /// HomeUISceneDependencyManager does not chain this flow, so a change here does not show in the
    /// scene for the home screen alone.
    /// </summary>
    public static IDependencyCollection AddHomeNewChestCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<INewChestCongratulationInteractor, NewChestCongratulationInteractor>()
        .AddScoped<INewChestCongratulationPresenter, NewChestCongratulationPresenter>()
        .AddScoped<NewChestCongratulationPresentation>()
        .AddScoped<INewChestCongratulationGateway, NewChestCongratulationGateway>()
        .AddScoped<INewChestCongratulationLoader, NewChestCongratulationLoader>()
        .AddScoped<NewChestCongratulationProvision>();

    /// <summary>
    /// Separate from the opening of the pig bank below: the two share no registration, so either
    /// can be added without the other.
    /// </summary>
    public static IDependencyCollection AddHomePigBankCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IPigBankCongratulationInteractor, PigBankCongratulationInteractor>()
        .AddScoped<IPigBankCongratulationPresenter, PigBankCongratulationPresenter>()
        .AddScoped<PigBankCongratulationPresentation>()
        .AddScoped<PigBankCongratulationProvision>()
        .AddScoped<IPigBankCongratulationLoader, PigBankCongratulationLoader>();

    /// <summary>
    /// Has its own presentation and provision, so its state stays apart from that of
    /// AddHomePigBankCongratulation in the same scope.
    /// </summary>
    public static IDependencyCollection AddHomePigBankOpenCongratulation(this IDependencyCollection collection) => collection
        .AddScoped<IPigBankOpenCongratulationInteractor, PigBankOpenCongratulationInteractor>()
        .AddScoped<IPigBankOpenCongratulationPresenter, PigBankOpenCongratulationPresenter>()
        .AddScoped<PigBankOpenCongratulationPresentation>()
        .AddScoped<PigBankOpenCongratulationProvision>()
        .AddScoped<IPigBankOpenCongratulationLoader, PigBankOpenCongratulationLoader>();

    /// <summary>
    /// The finish of the celebrations is carried out by the next level panel: asking for
    /// ICongratulationsFinishInteractor yields NextLevelPanelInteractor.
    /// </summary>
    public static IDependencyCollection AddHomeCongratulationFinish(this IDependencyCollection collection) => collection
        .AddScoped<ICongratulationsFinishInteractor, NextLevelPanelInteractor>()
        .AddScoped<INextLevelPanelPresenter, NextLevelPanelPresenter>()
        .AddScoped<NextLevelPanelPresentation>()
        .AddScoped<ICongratulationPrizesGateway, CongratulationPrizesGateway>();
}
