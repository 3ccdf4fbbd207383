/*
 * Builds the piggy bank and the race button on the two sides of the home page and wires their taps
 * to their game components. The constructor builds both at once, and other features then use the
 * two looks. OfferRaceAfterEntry is called afterwards and relies on the controller that AddRace
 * put above the race's look.
 */
using Vantrel.Content.Views.Events;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Events.Race;
using Vantrel.Game.Home;
using Vantrel.Game.Home.Entrances;

namespace Vantrel.Content.Views.Home.Entrances;

/// <summary>The pig and the race button of the home page.</summary>
public sealed class EventEntrances
{
    /// <summary>
    /// Both entrances stand at this height, 250 below the chests at 600.
    /// </summary>
    private const float Y = 850;
    private const float Radius = EntranceLook.Radius;
    private const float PlateWidth = EntranceLook.WidePlate;

    private readonly HomeScreen _home;

    public EventEntrances(HomeScreen home)
    {
        _home = home;
        Pig = AddPig(home);
        Race = AddRace(home);
    }

    public EntranceLook Pig { get; }

    public EntranceLook Race { get; }

    /// <summary>
    /// Offers the race when the home screen has come in, unless there are celebrations, which make the offer themselves.
    /// The offer is bound last, so that it gives way to any other dialog.
    /// </summary>
    public void OfferRaceAfterEntry(GameEvent<bool> nothingToCelebrate)
    {
        // The look's node is the button's face, while the controller sits on the holder further
        // up, so the search goes upwards. It must stay on a node above the face, or this finds
        // nothing.
        var controller = Race.Node.GetAbove<MagicRaceEntranceController>()!;
        nothingToCelebrate.Bind(mayOffer =>
        {
            // The listener is added only once the event reports true, which puts it behind the
            // listeners that the features added while the screen was built. On false nothing is
            // bound, and this path makes no offer.
            if (mayOffer)
                _home.EntryEnded.Bind(controller.OnPushMagicRaceOpen);
        });
    }

    private static EntranceLook AddPig(HomeScreen home)
    {
        var holder = home.Entrances.Part("Entrance-Pig", 132, Y, 2 * Radius, 2 * Radius);
        var button = holder.Tappable("PiggyBank", Radius, Radius, 2 * Radius, 2 * Radius);
        var look = button.AsEntrance("PiggyBank", "Piggy", Tone.Pink);

        // The ring is turned to fill from the bottom, where the title's plate hides its two ends.
        look.Ring.Turned(180);
        // This green plate lies in the same place as the title's plate. The entrance gets both,
        // the label as its break button and the title as its text.
        var label = button.Face.Tag("", Radius, EntranceLook.PlateY, PlateWidth, tone: Tone.Green);
        var entrance = holder.Add(new PigBankEntrance
        {
            PigBank = button.Node,
            ProgressImage = look.Ring,
            FullAnimator = look.Icon.Node.Add(StatePlayer.Looping(PigFigure.Wiggle(new Timeline("Full", 2).On(""), degrees: 12))),
            BreakButton = label.Text,
            PiggyBankText = look.Title.Node,
        });
        button.OnClick(entrance.OpenPiggyBank);
        return look;
    }

    private static EntranceLook AddRace(HomeScreen home)
    {
        var channel = CoreAssets.MagicRace;
        var holder = home.Entrances.Part("Entrance-Race", 948, Y, 2 * Radius, 2 * Radius);
        var button = holder.Tappable("Race", Radius, Radius, 2 * Radius, 2 * Radius);
        var look = button.AsEntrance("Race", "", Tone.Blue);
        // The race has no progress to show, so its ring is simply full.
        look.Ring.FillAmount = 1;
        // The title starts empty and is filled in later by MagicRaceEntrance, so the plate gets a
        // fixed width of 204. The text is kept within 180, which leaves 12 on each side.
        look.Title.Ground.Rect.SetWidth(PlateWidth);
        look.Title.Text.Within(PlateWidth - 24).AsClock();
        var place = button.Face.Badge("1", Radius + 62, Radius - 62, 36, Tone.Gold);
        button.Node.Add(new MagicRaceEntrance
        {
            Channel = channel,
            TitleTexts = [look.Title.Text],
            RankText = place.Text,
            RankBadge = place.Ground,
        });

        // These components sit on the holder and not on the button, because the button's node is
        // what the unlock is given to control.
        holder.Add(new MagicRaceUnlock { Entrance = button.Node, Activation = channel.IsActivated });
        holder.Add(new MagicRaceRankController { MagicRaceChannel = channel });
        var controller = holder.Add(new MagicRaceEntranceController
        {
            MagicRaceChannel = channel,
            HomeView = home.View,
            IsSceneLeaving = new BoolReference { Variable = HomeAssets.IsSceneLeaving },
        });
        button.OnClick(controller.OnMagicRaceClick);
        return look;
    }
}
