using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Screens.Hats;

/// <summary>The way to the wizard hat's instructions.</summary>
public static class WizardHatRoute
{
    public const string Path = "/Instructions/WizardHat1";
    public const string LevelKey = "Level";
    public const string FromKey = "MagicHatFrom";
    public const string FromEntrance = "Entrance";
    public const string FromCongratulation = "Congratulation";

    public static RouteLocation Location(int hatLevel, string from) => (Path, Router.CreateQuery((FromKey, from), (LevelKey, hatLevel)));
}

/// <summary>
/// What both forms of the hat's instructions share: they mark the hat level that their query names,
/// and tell a waiting celebration when they close.
/// </summary>
public abstract class WizardHatPanel : PanelView
{
    public GameEvent ProgressCompleteEvent { get; } = new();

    public bool FromCongratulation { get; private set; }

    /// <summary>A level beyond the list takes its last entry.</summary>
    public static int LevelToIndex<T>(int level, IReadOnlyList<T> list) => Math.Min(Math.Max(0, level - 1), list.Count - 1);

    protected override void OnMock()
    {
        Route = WizardHatRoute.Location(1, WizardHatRoute.FromEntrance);
        OnRouteEnterAsync().Detach();
    }

    protected override void OnEnterQuery()
    {
        FromCongratulation = Route.Query[WizardHatRoute.FromKey] == WizardHatRoute.FromCongratulation;
        if (!Route.Query.TryGetInt(WizardHatRoute.LevelKey, out var level))
            return;

        if (level > 0)
            SelectLevel(level);
        else
            SetDefaultStyle();
    }

    protected abstract void SelectLevel(int level);

    protected virtual void SetDefaultStyle() { }

    [Audio("Boo")]
    public void OnOkClick() => Aspect.Run(this, () =>
    {
        Router.Back();
        if (FromCongratulation)
            ProgressCompleteEvent.Invoke();
    });
}

/// <summary>The hat's instructions in which the player's hat alone is in colour.</summary>
public sealed class WizardHatInstructions1 : WizardHatPanel
{
    /// <summary>One for each hat level.</summary>
    public required IReadOnlyList<Hat> Hats { get; set; }

    public required Node Particle { get; set; }

    protected override void SelectLevel(int level)
    {
        var hat = Hats[LevelToIndex(level, Hats)];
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

/// <summary>
/// The hat's instructions in which the player's hat is marked by its caption, its shadow and an effect. Nothing in the game uses it.
/// </summary>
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
