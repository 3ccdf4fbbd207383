using Vantrel.Game.Core.Routing;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Session;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Menus;

/// <summary>
/// The screens of the race and the piggy bank, over the home screen. "--hours N" and "--wins N" say how far the race is,
/// and "--mock 1" has a race screen make up its own data.
/// </summary>
internal sealed class EventPreview : Preview
{
    private const string Window = "Views/PigBankDialogSnap";

    protected override bool Shows(string address) =>
        (address.StartsWith("Views/MagicRace/") || address.StartsWith("Views/PigBank")) && Assets.Exists(address);

    public override void Open(Studio studio)
    {
        StartAtHome(studio);
        studio.Seconds = studio.Address == Window ? 1.4f : 2.2f;
        if (studio.Options.Whole("mock", 0) == 1)
            Assets.Instantiate(studio.Address, Scenes.First<BaseConnector>()!.Canvas.Node).Require<View>().Mock();
        else
            Router.Current.Push(PathOf(studio.Address));
    }

    private static void StartAtHome(Studio studio)
    {
        HomePreview.Start(studio, level: 26);
        studio.Host.Step(1);

        for (var win = studio.Options.Whole("wins", 6); win > 0; win--)
            Director.Instance.Store.MagicRaceConductor.AddPlayerCompletedLevel();
        studio.Host.Time.UtcNow += TimeSpan.FromHours(studio.Options.Whole("hours", 44));
        studio.Host.Step(0.02);
        Router.Current.AddRoute(Window["Views".Length..]);
    }

    private static string PathOf(string address) =>
        address.Split('/') is [_, nameof(MagicRace), var screen] ? $"/Progress/MagicRace/{screen}" : address["Views".Length..];
}
