/*
 * Runs the Register method of each content catalogue, which is how content becomes reachable by
 * address. The registrations of settings, channels and logics hand over factories that look up
 * other assets when they run, so those may refer to entries registered further down. Nothing
 * should ask for content before Register has finished.
 */
using Vantrel.Content.Ads;
using Vantrel.Content.Boosters;
using Vantrel.Content.Configuration;
using Vantrel.Content.DebugTools;
using Vantrel.Content.Effects;
using Vantrel.Content.Items;
using Vantrel.Content.Models;
using Vantrel.Content.Privacy;
using Vantrel.Content.Shop;
using Vantrel.Content.Sounds;
using Vantrel.Content.Stages;
using Vantrel.Content.Stages.Level;
using Vantrel.Content.Tables;
using Vantrel.Content.Views;
using Vantrel.Content.Views.Events;
using Vantrel.Content.Views.Home;
using Vantrel.Content.Views.Home.Celebrations;
using Vantrel.Content.Views.InLevel;

namespace Vantrel.Content;

/// <summary>Puts everything authored under its address, and begins early what is slow to make.</summary>
public static class ContentCatalog
{
    public static void Register()
    {
        ArtCatalog.Register();
        KitWarmUp.Begin();
        KitSheet.Register();
        // Passed as a lambda, so Pieces is read when ItemTemplates calls it and not on this line,
        // which comes before ModelTemplates.Register.
        ItemTemplates.Register(() => ModelTemplates.Pieces);
        ModelTemplates.Register();
        DataTables.Register();
        BotNames.Register();
        FrameworkSettings.Register();
        PrivacyPages.Register();
        // Besides registering templates, this starts preparing the particle shapes on a worker,
        // unless the host is headless.
        EffectCatalog.Register();
        SoundCatalog.Register();
        CoreSettings.Register();
        LoadingSettings.Register();
        LevelChannels.Register();
        LevelLogics.Register();
        SharedTemplates.Register();
        ShopCatalog.Register();
        PrivacyUpdateView.Register();
        HomeViews.Register();
        LevelViews.Register();
        StartScene.Register();
        LoadingScene.Register();
        HomeScene.Register();
        MainGameScene.Register();
        GuideGameScene.Register();
        LevelStage.Register();
        EventViews.Register();
        SlotMachineView.Register();
        BoosterCatalog.Register();
        AdBreakView.Register();
        AdCatalog.Register();
        FloatingBall.Register();
        DebugScenes.Register();
        CelebrationCatalog.Register();
    }
}
