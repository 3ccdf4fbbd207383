/*
 * Builds tweens for the values of interface elements, each as a getter, a setter, an end value and
 * a duration given to Tweens.To. The closures hold the element itself, so values are read and
 * written when the tween calls them, not when it is made. Each method also passes its element as
 * the last argument.
 */
namespace Vantrel.Engine.Tweening.Kinds;

/// <summary>Tweens of interface elements.</summary>
public static class WidgetTweens
{
    extension(Group group)
    {
        public ValueTween<float> FadeTo(float alpha, float duration) =>
            Tweens.To(() => group.Alpha, value => group.Alpha = value, alpha, duration, group);
    }

    extension(Graphic graphic)
    {
        // Takes the same name as the fade of a Group; the type of the receiver decides which one
        // is called.
        public ValueTween<float> FadeTo(float alpha, float duration) =>
            Tweens.To(() => graphic.Alpha, value => graphic.Alpha = value, alpha, duration, graphic);
    }

    extension(Image image)
    {
        public ValueTween<float> FillTo(float amount, float duration) =>
            Tweens.To(() => image.FillAmount, value => image.FillAmount = value, amount, duration, image);
    }

    extension(Text text)
    {
        public ValueTween<float> FontSizeTo(float size, float duration) =>
            Tweens.To(() => text.FontSize, value => text.FontSize = value, size, duration, text);
    }

    extension(Slider slider)
    {
        public ValueTween<float> ValueTo(float end, float duration) =>
            Tweens.To(() => slider.Value, value => slider.Value = value, end, duration, slider);
    }

    extension(Rect rect)
    {
        public ValueTween<Vector2> AnchoredMoveTo(Vector2 position, float duration) =>
            Tweens.To(() => rect.AnchoredPosition, value => rect.AnchoredPosition = value, position, duration, rect);

        // The property yields a Vector2 by value, so one coordinate cannot be assigned in place.
        // The setter copies the current position with a new X, which leaves a Y tween on the same
        // rect undisturbed.
        public ValueTween<float> AnchoredMoveXTo(float x, float duration) => Tweens.To(
            () => rect.AnchoredPosition.X, value => rect.AnchoredPosition = rect.AnchoredPosition with { X = value }, x, duration, rect);

        public ValueTween<float> AnchoredMoveYTo(float y, float duration) => Tweens.To(
            () => rect.AnchoredPosition.Y, value => rect.AnchoredPosition = rect.AnchoredPosition with { Y = value }, y, duration, rect);

        public ValueTween<Vector2> OffsetTo(Vector2 offset, float duration) =>
            Tweens.To(() => rect.Offset, value => rect.Offset = value, offset, duration, rect);

        public ValueTween<Vector2> SizeTo(Vector2 size, float duration) =>
            Tweens.To(() => rect.Size, value => rect.Size = value, size, duration, rect);

        // Reads only the Y of the size and writes through SetHeight, so no width is captured here
        // that could go stale while the tween runs.
        public ValueTween<float> HeightTo(float height, float duration) =>
            Tweens.To(() => rect.Size.Y, rect.SetHeight, height, duration, rect);
    }
}
