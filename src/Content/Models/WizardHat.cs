using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Models;

/// <summary>
/// The wizard hat, 4.4 high. "Hat_Model" stands on its brim and holds "Hat", "Band" and the switched-off "tail1" to "tail3";
/// "Wand" turns about its grip and holds "Wand" and "Star".
/// "Hat_Model/Hat" and "Wand/Wand" are white and take their colour from their material.
/// </summary>
internal static class WizardHat
{
    private const float Scale = 2.1f, LeanDegrees = 16;

    private static readonly Piece _hat = new(nameof(WizardHat), "Hat", Scale, 3500, () => new Figure()
        .Add(new Ink(0xCFCFD8, 0.5f).Fade(0xFFFFFF, -0.2, 0.9), Join(0.1,
            Crown(),
            Can(1.02, 0.07, 0.07).Bend(point => 0.04 * point.Wave(3) * point.FromAxis()))));

    private static readonly Piece _band = new(nameof(WizardHat), "Band", Scale, 2500, () => new Figure()
        .Add(Gold, Crown().Puff(0.07).Keep(0.05, Band(0.25, 0.12)))
        .Add(Red.Glazed, Egg(0.13, 0.15, 0.08).Move(0, 0.25, 0.6))
        .Add(Cream, Cushion(0.06, 0.08, Star(4, 0.15, 0.06)).Turn(-14).At((-0.15, 0.62, 0.42), (0.14, 0.94, 0.33))));

    private static readonly Piece _wand = new(nameof(WizardHat), "Wand", Scale, 300, () => new Figure()
        .Add(0xFFFFFF, Pill((0, -0.15, 0), (0, 1, 0), 0.065, 0.045)));

    private static readonly Piece _star = new(nameof(WizardHat), "Star", Scale * 0.22f, 600, () => new Figure()
        .Add(Gold, Cushion(0.34, 0.5, Loop(Star(5, 1.05, 0.58)))));

    /// <summary>Where the stars of the three levels hang at the hat's tip, in the units of the star's drawing.</summary>
    private static readonly (double X, double Y)[] _tailStars = [(3.3, 6.9), (4.7, 5.5), (3.3, 4.6)];

    public static Piece[] Pieces => [_hat, _band, _wand, _star];

    /// <summary>The colours of the cloth at levels 1, 2 and 3.</summary>
    public static IReadOnlyList<Color> Cloths { get; } = [Color.Hex(0x3CC24A), Color.Hex(0x3584FA), Color.Hex(0x9B4DF2)];

    public static void Build(Node root)
    {
        var model = new Node("Hat_Model", root) { LocalPosition = new(0, -0.8f * Scale, 0), LocalAngles = new(-LeanDegrees, 0, 0) };
        _hat.Place(model).Get<MeshRenderer>()!.Material.Color = Cloths[0];
        _band.Place(model);
        for (var level = 1; level <= _tailStars.Length; level++)
        {
            var tail = new Node($"tail{level}", model);
            foreach (var (x, y) in _tailStars[..level])
                _star.Place(tail, x, y, 0.4);
            tail.SetActive(false);
        }
        var wand = new Node("Wand", root) { LocalPosition = new Vector3(-1.35f, -0.55f, -0.5f) * Scale, LocalAngles = new(0, 0, -20) };
        _wand.Place(wand).Get<MeshRenderer>()!.Material.Color = Cloths[0];
        _star.Place(wand, 0, 5);
    }

    private static Shape Crown() =>
        Tube((0, 0.05, 0, 0.58), (0, 0.65, 0, 0.41), (0.03, 1.2, 0, 0.25), (0.25, 1.56, 0, 0.14), (0.6, 1.55, 0, 0.06))
            .Keep(0.02, Above(0));
}
