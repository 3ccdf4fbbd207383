/*
 * Builds the tween sequences of the victory screen from the images and nodes it is given, and
 * returns them to the caller. InitUIComponents has to run before CreateEnterSequence, because the
 * big star fades in from the transparency set there. DoStarsScrolling serves twice: within the
 * entrance, counting from 0, and alone when GameVictoryView raises the stars after an ad.
 */
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;

namespace Vantrel.Game.Screens.Winning;

/// <summary>What moves on the victory screen: the big star that slams down, its ripples, the trumpets and the counting stars.</summary>
public sealed class VictoryShow
{
    private const float Beat = 0.2f;
    private const float FanfareTime = 0.8f;
    private const float TrumpetRise = 180;
    private const float RippleStagger = 0.15f;
    private const float ShortestCount = 0.3f;
    private const float LongestCount = 1;
    private const float StarsOfLongestCount = 1000;

    public required SpriteText StarsAmountText { get; init; }

    public required Image BigStar { get; init; }

    public required IReadOnlyList<Image> BigStarRipples { get; init; }

    public required Node Lighting { get; init; }

    public required Particles StarParticleSystem { get; init; }

    public required Particles BurstStarParticleSystem { get; init; }

    public required IReadOnlyList<Image> Trumpets { get; init; }

    /// <summary>One for each trumpet.</summary>
    public required IReadOnlyList<Particles> RibbonParticleSystems { get; init; }

    /// <summary>Shakes the multiply button.</summary>
    public TimelinePlayer? PlayableDirector { get; init; }

    public void InitUIComponents()
    {
        StarsAmountText.Text = "0";
        foreach (var image in BigStarRipples.Append(BigStar))
            image.Alpha = 0;
    }

    public Sequence CreateEnterSequence(Node panel, Group canvasGroup, int stars)
    {
        var sequence = Tweens.Sequence()
            .Append(Animations.DoJellyEnter(panel, canvasGroup))
            .Append(DoStarEnter(stars)).Join(DoPanelScale(panel));
        // Zip stops at the shorter list, so a trumpet without ribbons would not enter either. The
        // ribbons burst at 0.4 s, as the two-beat rise in DoTrumpetEnter ends.
        foreach (var (trumpet, ribbons) in Trumpets.Zip(RibbonParticleSystems))
            sequence.Join(DoTrumpetEnter(trumpet).InsertCallback(2 * Beat, () => Burst(ribbons)));
        return sequence.InsertCallback(FanfareTime, PlayVictoryAudio).AppendCallback(PlayButtonShakeAnimation);
    }

    private static void PlayVictoryAudio() => Sounder.Play("Victory");

    private void PlayButtonShakeAnimation() => PlayableDirector?.Play();

    private Sequence DoStarEnter(int stars)
    {
        // Set while the sequence is being built, when the star is still transparent. It is
        // therefore first seen at three times its size, then shrinks to 0.8 and settles at 1.
        BigStar.Node.LocalScale = new Vector3(3);
        return Tweens.Sequence()
            .Append(BigStar.FadeTo(1, Beat).WhenStarted(() => Lighting.SetActive(true)))
            .Join(BigStar.Node.ScaleTo(0.8f, Beat).WhenCompleted(() => Burst(BurstStarParticleSystem, StarParticleSystem)))
            .Append(BigStar.Node.ScaleTo(1, Beat)).Join(DoStarsScrolling(0, stars));
    }

    /// <summary>An effect starts when its node is switched on.</summary>
    private static void Burst(params Particles[] effects) => Array.ForEach(effects, effect => effect.Node.SetActive(true));

    private static Sequence DoPanelScale(Node panel) =>
        Tweens.Sequence().Append(panel.ScaleTo(1, 0.15f)).Append(panel.ScaleTo(0.95f, 0.1f)).Append(panel.ScaleTo(1, 0.1f));

    private static Sequence DoTrumpetEnter(Image trumpet)
    {
        trumpet.Alpha = 0;
        // The rise ends 180 above where the trumpet stands at this moment, so it must start that
        // far below its final place. It stays transparent for the first beat and fades in during
        // the second.
        var sequence = Tweens.Sequence()
            .Append(trumpet.Rect.AnchoredMoveYTo(trumpet.Rect.AnchoredPosition.Y + TrumpetRise, 2 * Beat))
            .Insert(Beat, trumpet.FadeTo(1, Beat));
        foreach (var scale in (float[])[1.2f, 0.9f, 1.2f, 1])
            sequence.Append(trumpet.Node.ScaleTo(scale, Beat));
        return sequence;
    }

    /// <summary>More stars count for longer, and the star ripples for as long as they do.</summary>
    public Sequence DoStarsScrolling(int from, int to)
    {
        // The final amount sets the time, not the difference: 200 stars take 0.3 + 0.7 * 0.2 =
        // 0.44 s, and 1000 or more take 1 s.
        var duration = float.Lerp(ShortestCount, LongestCount, Numbers.Clamp01(to / StarsOfLongestCount));
        var sequence = Tweens.Sequence().Append(Tweens.To(from, to, duration, stars => StarsAmountText.Text = $"{stars}"));
        foreach (var (index, ripple) in BigStarRipples.Index())
        {
            var start = index * RippleStagger;
            // Rounding up lets the last cycle finish instead of stopping midway. In a count of
            // 0.44 s the first ripple runs 3 times and the second, which starts at 0.15 s, twice.
            sequence.Insert(start, DoStarRipple(ripple).Loops((int)MathF.Ceiling((duration - start) / Beat)));
        }

        return sequence;
    }

    /// <summary>
    /// Fading in and out takes one beat, as does the growth, so each loop ends transparent and the
    /// jump back to normal size is not seen.
    /// </summary>
    private static Sequence DoStarRipple(Image ripple)
    {
        ripple.Node.LocalScale = Vector3.One;
        ripple.Alpha = 0;
        return Tweens.Sequence().Append(ripple.FadeTo(1, Beat / 2).Loops(2, LoopKind.Yoyo)).Join(ripple.Node.ScaleTo(1.7f, Beat));
    }
}
