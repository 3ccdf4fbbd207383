using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens;

/// <summary>
/// The consent panel of the first scene. Either answer, given here or on the policy's page, is stored and closes it, upon which the game
/// goes on.
/// </summary>
public sealed class PrivacyUpdate : PanelView
{
    private static IPrivacy Privacy => D.Resolve<IPrivacy>()!;

    protected override void OnStart()
    {
        if (Privacy.LoadPrivacyWeb() is { } web)
        {
            web.OnAgreeEvent += () => Answer(refused: false);
            web.OnRefuseEvent += () => Answer(refused: true);
        }

        TrackerDataTool.Instance.UpdateTrackScene(TrackerScene.privacy);
    }

    protected override void OnEnterQuery() => Tracker.SendEvent("privacy_pv");

    [SendEvent("privacy_accept"), Audio("Boo")]
    public void OnAcceptClick() => Aspect.Run(this, () => Answer(refused: false));

    [SendEvent("privacy_reject"), Audio("Boo")]
    public void OnRejectClick() => Aspect.Run(this, () => Answer(refused: true));

    private void Answer(bool refused)
    {
        Privacy.PrivacyIsRefused = refused;
        OnRouteLeaveAsync().Detach();
    }

    public void OnTermsOfServiceClick() => Privacy.OpenPrivacyWeb(PrivacyAgreementType.TermsOfService);

    public void OnPrivacyPolicyClick() => Privacy.OpenPrivacyWeb(PrivacyAgreementType.PrivacyPolicy);
}
