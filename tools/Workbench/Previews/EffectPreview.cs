/*
 * Shows an effect from the effect catalogue in the middle of its life. Shows and Open find the
 * recipe by the same lookup, so Open can count on one once Preview.For has chosen this class.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Effects.Recipes;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews;

/// <summary>A particle effect on a canvas, at a telling moment. One that leaves a trail is flown round in a circle.</summary>
internal sealed class EffectPreview : Preview
{
    private const float FlightRadius = 300, TurnsPerSecond = 0.9f;

    private static EffectRecipe? RecipeOf(string address) => EffectCatalog.All.FirstOrDefault(recipe => recipe.Address == address);

    protected override bool Shows(string address) => RecipeOf(address) is not null;

    public override void Open(Studio studio)
    {
        var recipe = RecipeOf(studio.Address)!;
        studio.Host.Start();
        studio.AddGround();
        // An effect that ends is caught at 45% of its length: one of 2 s at 0.9 s.
        studio.Seconds = recipe.Loops ? 0.5f : 0.45f * recipe.Seconds;
        var effect = studio.AddCanvas().AddEffect(recipe.Address).Node;
        effect.LocalScale *= studio.Zoom;
        // A lap takes 1 / 0.9 = 1.11 s; linear easing keeps the speed even across laps.
        if (recipe.Layers.Any(layer => layer.StaysBehind))
            Tweens.To(0, MathF.Tau, 1 / TurnsPerSecond, angle => effect.LocalPosition = OnCircle(angle)).Ease(Ease.Linear).LoopForever();
    }

    private static Vector3 OnCircle(float angle) => new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * FlightRadius;
}
