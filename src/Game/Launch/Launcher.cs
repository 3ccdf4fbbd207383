using R3;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Launch;

/// <summary>
/// Runs the first scene: asks for the player's answer to the privacy terms if one is due, then goes on to the loading scene.
/// </summary>
public sealed class Launcher : Component
{
    public const string PrivacyViewPath = "Privacy/PrivacyUpdate";

    public required string SceneReference { get; set; }

    public required string PrivacyUpdateAsset { get; set; }

    /// <summary>The start-up hook that makes the audio service, before any scene can ask for a sound.</summary>
    public static void Launch() => CreateSounder();

    private static void CreateSounder() => Assets.Instantiate(Sounder.Address);

    protected override void OnStart()
    {
        TrackerDataTool.Instance.UpdateTrackScene(TrackerScene.appOpen);
        if (D.Resolve<IPrivacy>()?.PrivacyIsProcessed() == false)
            AskForConsent();
        else
            LoadScene();
    }

    private void AskForConsent()
    {
        PlayOnceShown("Boo").Detach();
        if (Assets.Load<Template>(PrivacyUpdateAsset)?.Instantiate().Find(PrivacyViewPath)?.Get<View>() is not { } view)
        {
            Logger.LogError($"\"{PrivacyUpdateAsset}\" has no view at \"{PrivacyViewPath}\", so the game starts without asking.");
            LoadScene();
            return;
        }

        // Either answer makes the view leave, which ends with its node switched off.
        view.OnRouteEnterAsync().Detach();
        this.Watch(() => view.Node.ActiveSelf).Where(active => !active).Take(1).Subscribe(_ => LoadScene());
    }

    /// <summary>
    /// A very first start takes long to draw the page. The next frame does that, since the first scene starts before any frame, and the
    /// sound comes with the one after.
    /// </summary>
    private static async Task PlayOnceShown(string sound)
    {
        await Wait.NextFrame();
        await Wait.NextFrame();
        Sounder.Play(sound);
    }

    private void LoadScene() => Director.Instance.CutScene(SceneReference);

    protected override void OnDestroy() => TrackerDataTool.Instance.RemoveTrackScene(TrackerScene.appOpen);
}
