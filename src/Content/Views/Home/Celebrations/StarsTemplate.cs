/*
 * Builds the celebration in which stars fly into the star chest while its ring fills. Build lays
 * out the place, the ring fill and the tip, and AddFlight prepares the stars with their sounds,
 * burst and chest shake. One timeline starts the flight at second 0 and tells the congratulation
 * controller when it is done.
 */
using Vantrel.Content.Sounds;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Records;
using static Vantrel.Content.Views.Home.Celebrations.CelebrationParts;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>The level's stars fly one after the other from a label beside the star chest, and drop into the chest.</summary>
internal static class StarsTemplate
{
    /// <summary>
    /// Caps the flight and the sound together: the pitch curve steps by 1/6, so both follow when
    /// this number changes.
    /// </summary>
    private const int MostStars = 6;
    private const float Seconds = 1.7f;
    private const float StarSize = 104;

    public static void Build(Node root)
    {
        var timeline = new Timeline("Stars", Seconds);
        var place = GainTemplates.AddPlace(root, timeline);
        var fill = GainTemplates.AddRingFill(root, timeline, place, Tone.Gold);
        var tip = place.Part("Tip", GainTemplates.TipDistance, 0);
        tip.Icon("Star", 0, 0, StarSize);
        root.Add(new StarsCongratulationView { CongratulationAnimation = fill, TipText = tip.Label("+0", 62, 2, 68, Tone.Gold).Left() });

        var flight = AddFlight(place);
        // At second 0 the shake gets its icon and the flight its amount, listed ahead of Play
        // because the flight uses both. A record of 9 stars sends min(6, 9) = 6, and one of 4
        // sends 4. The tip has faded by 1.6, before the timeline ends at 1.7.
        timeline.On(tip).PopUp(0).Alpha((1.3f, 1), (1.6f, 0)).OffsetY((1.3f, 0), (1.6f, 40))
            .On(Icon).Signal(0, icon => flight.ChestShakeDirector.Bind(Icon, icon))
            .Call(0, () => flight.SetStarsAmount(Math.Min(MostStars, new GameRecordGateway().GetLastGameRecord().StarsAmount)))
            .Call(0, flight.Play)
            .Done<StarsCongratulationController>(controller => controller.OnCompleteSignalReceive());
    }

    private static StarsCongratulationAnimation AddFlight(Node place)
    {
        var stars = place.Part("Stars", 0, 0);
        // Icon only marks the track here. The real icon is bound to it by the signal in Build.
        var shake = new Timeline("Shake", 0.16f).On(Icon).Squash((0, 1), (0.05f, 0.8f, Ease.OutQuad), (0.12f, 1.08f), (0.16f, 1));
        var flight = place.Add(new StarsCongratulationAnimation
        {
            Animator = BuildStar(stars.Part("First", 0, 0), rest: 0.15f),
            StarsParent = stars,
            StarTemplate = new Template("Star", star => BuildStar(star.Sized(0, 0), rest: 0.16666667f)),
            ChestShakeDirector = stars.Add(new TimelinePlayer { Timeline = shake }),
        });
        var audio = place.Add(new StarsCongratulationAudio
        {
            AudioSource = place.Add(new AudioSource()),
            AudioClip = SoundCatalog.Clip("Combo"),
            PitchCurve = AudioTable.MajorScale(interval: 1f / MostStars),
            MaxStarsCount = MostStars,
        });
        var burst = GainTemplates.AddBurst(place);
        flight.StarHitEvent.Bind(audio.PlayStarHitAudio);
        flight.StarHitEvent.Bind(() =>
        {
            burst.Node.SetActive(true);
            burst.Play();
        });
        return flight;
    }

    private static StatePlayer BuildStar(Node holder, float rest)
    {
        // The star rests first, so the timeline must last for the rest plus the flight, or it
        // would end before the star arrives.
        var arrives = rest + StarsCongratulationAnimation.FlightSeconds;
        var star = holder.Icon("Star", 0, 0, StarSize, shadow: false).Node.Hidden();
        var flight = new Timeline("Fly", arrives)
            .On(star).FlyIn(new(GainTemplates.TipDistance, 0), 0, rest, arrives).Angle((rest, 0), (arrives, 144));
        return holder.Add(StatePlayer.Once(flight));
    }
}
