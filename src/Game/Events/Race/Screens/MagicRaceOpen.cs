/*
 * Puts the offer of a new race to the player and records the answer. Play clears the refusal flag
 * and marks the race as joined, while a close made with the hint already up sets the flag. Both
 * answers then leave by way of the opener: from home to the level start, from a celebration back
 * to it.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Events.Race.Logics;
using Vantrel.Game.Model.Race;

namespace Vantrel.Game.Events.Race.Screens;

/// <summary>The offer of a new race. Refusing takes two closes, and keeps the offer from coming by itself again.</summary>
public sealed class MagicRaceOpen : MagicRacePanel
{
    public const string CongratulationsDescription = "Congratulations! You can start a new Magic Race!";
    public const string PityDescription = "What a pity! You can start a new Magic Race!";

    public static string FirstDescription { get; } = $"Beat {MagicRaceConductor.Target} levels before others to win amazing rewards!";

    public required Text DescriptionText { get; set; }

    /// <summary>Asks the player to stay, at the first close.</summary>
    public Group RetainTips { get; set; } = null!;

    protected override Group Hint => RetainTips;

    protected override void OnEnterQuery()
    {
        TrackRound("mr_start_pv");
        // A missing or empty description leaves the text as it was.
        if (Route.Query[MagicRaceRoutes.RaceDescription] is { Length: > 0 } description)
            DescriptionText.Value = description;
        // Must start hidden, since a visible hint makes the next close a refusal.
        RetainTips.Node.SetActive(false);
    }

    [Audio("Boo")]
    public void OnPlayClick() => Aspect.Run(this, () =>
    {
        UIPreferences.MagicRaceRefused = false;
        NextStep();
        MagicRaceChannel.RaceState.Value = RaceState.Joined;
        TrackRound("mr_start_play");
    });

    /// <summary>
    /// The hint's active state is the only memory of the first close, so a click beside the hint,
    /// which hides it, makes the next close a first one again.
    /// </summary>
    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, RetainTips.Node.ActiveSelf ? Refuse : ShowHint);

    private void Refuse()
    {
        UIPreferences.MagicRaceRefused = true;
        TrackRound("mr_start_close");
        NextStep();
    }

    /// <summary>
    /// With any other opener, null included, neither branch navigates.
    /// </summary>
    private void NextStep()
    {
        if (OpenedFrom == MagicRaceRoutes.FromHome)
            GoToLevelStart();
        else if (OpenedFrom == MagicRaceRoutes.FromCelebration)
            ReturnToCelebration();
    }
}
