using Vantrel.Content.Effects.Recipes;
using Vantrel.Content.Effects.Shapes;

namespace Vantrel.Content.Effects;

/// <summary>All particle effects, as templates under their addresses.</summary>
public static class EffectCatalog
{
    public static IReadOnlyList<EffectRecipe> All { get; } =
        [.. LevelEffects.All, .. ScreenEffects.All, .. BoosterEffects.All, .. SkillEffects.All, .. HomeEffects.All];

    public static void Register()
    {
        foreach (var recipe in All)
            Assets.RegisterTemplate(recipe.Address, recipe.Build);
        if (!Host.Current.IsHeadless)
            Workers.RunAside(Shape.Prepare).Detach();
    }

    /// <summary>
    /// Makes an effect part of another template.
    /// Set <paramref name="unscaled"/> on screens that cover a stopped level, or the effect stops with the level.
    /// </summary>
    public static Particles AddEffect(this Node parent, string address, bool active = true, Color? color = null, bool unscaled = false)
    {
        var root = Assets.Instantiate(address, parent, active: false);
        foreach (var system in root.AllBelow<Particles>())
        {
            system.StartColor = color ?? system.StartColor;
            system.Unscaled = unscaled;
            system.Node.Layer = parent.Layer;
        }
        root.SetActive(active);
        return root.Require<Particles>();
    }
}
