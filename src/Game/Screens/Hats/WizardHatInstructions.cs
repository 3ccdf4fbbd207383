namespace Vantrel.Game.Screens.Hats;

/// <summary>The hat's instructions in which the player's hat is marked by its caption, its shadow and an effect.</summary>
public sealed class WizardHatInstructions : WizardHatPanel
{
    private const float EffectDelay = 0.5f;
    private const float EffectScale = 80;

    /// <summary>One for each hat level.</summary>
    public required IReadOnlyList<Hat> Hats { get; set; }

    /// <summary>The lettering of the marked caption.</summary>
    public required TextStyle TextMaterial { get; set; }

    public Color DefaultShadowColor { get; set; }

    protected override void SelectLevel(int level)
    {
        var marked = Hats[LevelToIndex(level, Hats)];
        SelectLevelText(marked);
        SelectShadow(marked);
        this.After(EffectDelay, () => SelectParticle(marked));
    }

    private void SelectLevelText(Hat marked)
    {
        marked.LevelText.Alpha = 1;
        marked.LevelText.Style = TextMaterial;
    }

    private void SelectShadow(Hat marked)
    {
        foreach (var hat in Hats)
            hat.ShadowImage.Color = hat == marked ? hat.ShadowColor : DefaultShadowColor;
    }

    private static void SelectParticle(Hat hat)
    {
        if (Assets.Instantiate(hat.ParticleAsset, hat.ParticleTransform).Get<Particles>() is not { } effect)
            return;

        effect.Scale = EffectScale;
        effect.Play();
    }

    public sealed record Hat(Text LevelText, Image ShadowImage, Color ShadowColor, string ParticleAsset, Node ParticleTransform);
}
