using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Models;

/// <summary>A flat grey disc, 1.8 across, with its top at height 0.</summary>
internal static class ExhibitStand
{
    private static readonly Piece _disc = new(nameof(ExhibitStand), "Disc", 0.9f, 1000, () => new Figure()
        .Add(Grey.Matt, Can(1, 0.09, 0.05).Move(0, -0.09)));

    public static Piece[] Pieces => [_disc];

    public static void Build(Node root) => _disc.Place(root);
}
