using Vantrel.Framework.Analytics;
using Vantrel.Framework.Experiments;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Screens.Options;

/// <summary>The mail to support: room for the player to write in, and below it the details that support needs.</summary>
public static class FeedbackMail
{
    private const string Subject = "Vantrel - Ombrelay - Feedback";
    private const int RuleLength = 15;

    /// <summary>
    /// Subject and body are each escaped as a whole, so that a character in, say, the device's name
    /// cannot cut the mail short or add fields to it.
    /// </summary>
    public static string Link(string address, ReactStore.Player player) =>
        $"mailto:{address}?subject={Uri.EscapeDataString(Subject)}&body={Uri.EscapeDataString(Body(player))}";

    private static string Body(ReactStore.Player player) => string.Join(
        '\n',
        "\n\n",
        new string('—', RuleLength),
        $"Your Device : {Machine.Current.Model} ",
        $"Your System : {Machine.Current.OsText}",
        $"Your Version: {Machine.Current.Version}",
        $"User ID: {ApplicationExtension.GetClientId()}",
        $"Debug Info: {player.MainLevel.Value}_{player.Gold.Count.Value}"
            + string.Concat(ExperimentClient.GetAllOpenedExperiments().Select(Describe)));

    private static string Describe(BasicExperiment experiment) =>
        $"_{experiment.Id}{(experiment.Group == ExperimentGroup.Invalidate ? "default" : experiment.Group.ToString().ToLowerInvariant())}";
}
