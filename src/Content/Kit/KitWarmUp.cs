/*
 * Begin hands WarmUp to a worker and does not wait for it, and does nothing on a headless host.
 * WarmUp draws samples on a small scratch surface that is then discarded, since only the side
 * effects of drawing count. After that it prepares the drawings and precompiles code around chosen
 * types.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Vantrel.Content.Kit;

/// <summary>Loads the font, compiles the painting code and parses the drawings, so that no dialog has to when it first opens.</summary>
public static class KitWarmUp
{
    public static void Begin()
    {
        if (!Host.Current.IsHeadless)
            Workers.Run(WarmUp).Detach();
    }

    private static void WarmUp()
    {
        using var scratch = SKSurface.Create(new SKImageInfo(64, 64));
        Sprite[] samples =
        [
            new TextSprite("Aa 09", 20, TextStyle.Outlined, Color.White), new PlateShape(Tone.Green), new PanelShape(Tone.Violet),
            InsetShape.Sand, CardShape.Badge(Tone.Red), new PillShape(), Drawings.At("Icons/Close").With(SpriteFilter.Shadowed),
        ];
        foreach (var sample in samples)
            scratch.Canvas.DrawSprite(sample, SKRect.Create(64, 64));
        // Forces the static set-up of GlyphSets now, which would otherwise wait for its first use.
        RuntimeHelpers.RunClassConstructor(typeof(GlyphSets).TypeHandle);
        foreach (var drawing in Drawings.All.Concat(Skins.All))
            drawing.Prepare();
        foreach (var landmark in (Type[])[typeof(Dialog), typeof(PlateShape), typeof(Canvas), typeof(Pointer), typeof(Tween)])
            Precompiler.CompileAround(landmark);
    }
}
