/*
 * Starts the game and has the resolved privacy service open the document that the address names.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Menus;

/// <summary>The privacy panel with one of its two documents.</summary>
internal sealed class PrivacyPreview : Preview
{
    private const string Terms = "Privacy/Terms";

    protected override IEnumerable<string> Addresses => [Terms, "Privacy/Policy"];

    public override void Open(Studio studio)
    {
        studio.StartGame();
        // Whatever isn't Terms is the policy, which holds as long as Addresses lists just these
        // two.
        var document = studio.Address == Terms ? PrivacyAgreementType.TermsOfService : PrivacyAgreementType.PrivacyPolicy;
        D.Resolve<IPrivacy>()!.OpenPrivacyWeb(document);
    }
}
