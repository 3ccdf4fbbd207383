/*
 * Builds the tips about what leaving a level costs, for the dialogs that ask before it. TipArea
 * cuts a clipped window into the dialog's sheet, and AddLossTips fills it with two overlays, one
 * for the hat and one for stars and life. Both tips and the single losses start hidden, and the
 * returned LossTips holds the handles for showing them.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Screens.Leaving;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The window on a dialog's sheet through which the loss tips slide.</summary>
internal static class LossTipsLook
{
    public const float Width = 872;
    public const float Height = 340;
    /// <summary>
    /// Counted from the window's left edge, not the screen's, as are the places of all the tips'
    /// parts.
    /// </summary>
    public const float Middle = Width / 2;

    public static Node TipArea(this Dialog dialog) =>
        dialog.Panel.Part("Tips", 540, dialog.SheetTop + Height / 2 + 6, Width, Height).Add(new Clip()).Node;

    public static LossTips AddLossTips(this Node area)
    {
        var hatTip = AddHatTip(area);
        var scoreTip = area.Overlay("ScoreTip").Hidden();
        scoreTip.Plain("You will lose", Middle, 58, 50);
        var losses = scoreTip.Row(Middle, 214, spacing: 36);
        // Only the stars' text is handed on, because their number varies. The life's text stays at
        // 1.
        var stars = Loss(losses, "Star", "0");
        var life = Loss(losses, "Power", "1");
        return new LossTips
        {
            LostHatTip = hatTip,
            LostScoreTip = scoreTip,
            LostStarTip = stars.Node,
            StarsAmountText = stars.Text,
            LostPowerTip = life.Node,
        };
    }

    private static Node AddHatTip(Node area)
    {
        var tip = area.Overlay("HatTip").Hidden();
        tip.Halo(Middle, 136, 220, 200, Tone.Gold.Top.WithAlpha(0.7f), 26);
        var hat = tip.Icon("Hats/1", Middle, 130, 230).Hidden();
        tip.Part("Sparkle", Middle, 140).AddEffect("Effects/HatSparkle", unscaled: true);
        tip.Plain("You will lose your wizard hat!", Middle, 294, 50).Within(660);
        // The sprites are in order of level, so level 1 is at index 0 and level 3 at index 2.
        tip.Add(new GameOverHatInfo
        {
            HatImage = hat,
            HatParent = tip,
            HatSprites = [.. Enumerable.Range(1, 3).Select(level => Surfaces.SpriteAt($"Hats/{level}"))],
        });
        return tip;
    }

    /// <summary>
    /// The strip is placed at 0, 0 because the row sets the places of its children. The node's name
    /// is the icon's.
    /// </summary>
    private static Tag Loss(Node row, string icon, string amount)
    {
        var place = row.Strip(0, 0, 250, 220).Named(icon).Hidden();
        place.Node.Icon(icon, 125, 86, 146);
        return new Tag(place, place.Node.Label(amount, 125, 166, 60, Tone.Red).Within(210));
    }
}
