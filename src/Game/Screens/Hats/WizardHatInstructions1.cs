/*
 * Highlights one hat by swapping sprites and moves a shared particle node to it; the base panel
 * calls SelectLevel for a level above 0, and SetDefaultStyle for other levels.
 */
namespace Vantrel.Game.Screens.Hats;

/// <summary>The hat's instructions in which the player's hat alone is in colour.</summary>
public sealed class WizardHatInstructions1 : WizardHatPanel
{
    /// <summary>One for each hat level.</summary>
    public required IReadOnlyList<Hat> Hats { get; set; }

    public required Node Particle { get; set; }

    protected override void SelectLevel(int level)
    {
        var hat = Hats[LevelToIndex(level, Hats)];
        // Resetting comes first, as it would otherwise overwrite the highlighted sprite set next.
        SetDefaultStyle();
        hat.Image.Sprite = hat.Highlighted;
        SetParticleTransform(hat);
    }

    private void SetParticleTransform(Hat hat)
    {
        Particle.Position = hat.ParticleTransform.Position;
        Particle.SetActive(true);
    }

    protected override void SetDefaultStyle()
    {
        foreach (var hat in Hats)
            hat.Image.Sprite = hat.Normal;
    }

    public sealed record Hat(Image Image, Sprite Highlighted, Sprite Normal, Node ParticleTransform);
}
