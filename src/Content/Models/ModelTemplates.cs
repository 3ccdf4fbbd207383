using Vantrel.Content.Items.Sculpting;
using Vantrel.Content.Items.Storing;

namespace Vantrel.Content.Models;

/// <summary>
/// The models that are no items, as "Models/Name".
/// They stand upright with their face towards -z; whoever uses one moves its named nodes.
/// </summary>
internal static class ModelTemplates
{
    public static IEnumerable<Recipe> Pieces =>
        [.. WizardHat.Pieces, .. Saucer.Pieces, .. BoosterStopwatch.Pieces, .. Fireball.Pieces, .. ExhibitStand.Pieces];

    public static void Register()
    {
        Register(nameof(Tray), Tray.Build);
        Register(nameof(Saucer), Saucer.Build, Saucer.Pieces);
        Register(nameof(BoosterStopwatch), BoosterStopwatch.Build, BoosterStopwatch.Pieces);
        Register(nameof(WizardHat), WizardHat.Build, WizardHat.Pieces);
        Register(nameof(Fireball), Fireball.Build, Fireball.Pieces);
        Register(nameof(Whirlwind), Whirlwind.Build);
        Register(nameof(Bolt), Bolt.Build);
        Register(nameof(ExhibitStand), ExhibitStand.Build, ExhibitStand.Pieces);
    }

    private static void Register(string name, Action<Node> build, params Piece[] pieces) =>
        Assets.RegisterTemplate(
            "Models/" + name,
            build,
            () => Task.WhenAll(pieces.Select(piece => Castings.Prepare(piece, piece.Triangles))));
}
