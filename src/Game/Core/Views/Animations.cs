using R3;

namespace Vantrel.Game.Core.Views;

/// <summary>The preset tweens of the interface. Each starts playing by itself.</summary>
public static class Animations
{
    private const float BounceStep = 0.1f;
    private const float BoxStep = 0.15f;

    public static void DoButtonClicked(Node button)
    {
        const float Duration = 0.12f;
        const float Alpha = 0.725f;
        var sequence = Tweens.Sequence().Join(button.ScaleTo(0.95f, Duration));
        if (button.Get<Group>() is { } group)
            sequence.Join(group.FadeTo(Alpha, Duration));
        else
            sequence
                .Join(button.Get<Image>()?.FadeTo(Alpha, Duration))
                .Join(button.Children.FirstOrDefault()?.Get<Text>()?.FadeTo(Alpha, Duration));
        sequence.Loops(2, LoopKind.Yoyo);
    }

    /// <summary>A stronger bounce than the standard one. The panel comes to rest with a z scale of 0.</summary>
    public static Sequence DoJellyEnter(Node panel, Group canvasGroup) =>
        Bounce(panel, canvasGroup, depth: 0,
            [new(0.6f, 0.6f), new(0.9f, 1.2f), new(1.2f, 0.9f), new(0.95f, 1.1f), new(1.05f, 0.98f), new(1, 1)]);

    public static Sequence DoPanelEnter(Node panel, Group canvasGroup) =>
        Bounce(panel, canvasGroup, depth: 1,
            [new(0.8f, 0.8f), new(0.95f, 1.1f), new(1.1f, 0.95f), new(0.975f, 1.05f), new(1.025f, 0.99f), new(1, 1)]);

    private static Sequence Bounce(Node panel, Group canvasGroup, float depth, Vector2[] scales)
    {
        var sequence = Tweens.Sequence()
            .Append(panel.ScaleTo(new Vector3(scales[0], depth), 0)).Join(canvasGroup.FadeTo(0, 0))
            .Append(panel.ScaleTo(new Vector3(scales[1], depth), BounceStep)).Join(canvasGroup.FadeTo(1, BounceStep));
        foreach (var scale in scales[2..])
            sequence.Append(panel.ScaleTo(new Vector3(scale, depth), BounceStep));
        return sequence;
    }

    public static Sequence DoPanelExit(Node panel, Group canvasGroup) => Tweens.Sequence()
        .Append(panel.ScaleTo(1, 0))
        .Append(panel.ScaleTo(1.1f, BounceStep))
        .Append(panel.ScaleTo(0.5f, BounceStep))
        .Insert(0, canvasGroup.FadeTo(0, 2 * BounceStep))
        .WhenStarted(() => canvasGroup.Alpha = 1);

    public static Sequence DoBoxEnter(Graphic box) => Tweens.Sequence()
        .Join(box.Node.ScaleTo(0.5f, 0)).Join(box.FadeTo(0, 0)).Join(box.Node.ScaleTo(1.1f, BoxStep))
        .Append(box.Node.ScaleTo(1, BoxStep))
        .Insert(0, box.FadeTo(1, 2 * BoxStep));

    /// <summary>A waiting chest swells and wobbles, rests, and does so again.</summary>
    public static Sequence DoBoxIdle(Node box)
    {
        box.LocalScale = Vector3.One;
        box.LocalAngles = Vector3.Zero;
        var pulse = Tweens.Sequence().Append(box.ScaleTo(1.2f, BoxStep)).AppendInterval(5 * BoxStep).Append(box.ScaleTo(1, BoxStep));
        var wobble = Tweens.Sequence();
        foreach (var degrees in (float[])[10, -10, 10, -10, 10, -10, 0])
            wobble.Append(box.LocalRotateTo(new Vector3(0, 0, degrees), BoxStep));
        return Tweens.Sequence().Join(pulse).Join(wobble).AppendInterval(2).Link(box).LoopForever();
    }

    /// <summary>Grows and fades the light in, and returns its endless clockwise turn.</summary>
    public static Tween DoRadiateLight(Graphic light, float enterDuration)
    {
        const float SecondsPerTurn = 4;
        var node = light.Node;
        node.ScaleTo(1, enterDuration).Ease(Ease.Linear).Link(node);
        light.FadeTo(1, enterDuration).Ease(Ease.Linear).Link(node);
        return node.RotateBy(new Vector3(0, 0, -360), SecondsPerTurn).Ease(Ease.Linear).Link(node).LoopForever(LoopKind.Incremental);
    }

    /// <summary>Flashes an image with its fill colour, there and back.</summary>
    public static Tween DoColorFill(Image effect) =>
        Tweens.To(0f, 1f, 0.25f, factor => effect.FlashFactor = factor).For(effect).Loops(2, LoopKind.Yoyo);
}

/// <summary>Lets others wait for a tween to complete. If the tween is killed first, the wait never ends.</summary>
public static class ObservableTweenExtensions
{
    /// <summary>A stream without values that completes after the tween's earlier completion callbacks.</summary>
    public static Observable<Unit> OnCompleteAsObservable(this Tween tween) => Observable.Create<Unit>(observer =>
    {
        var earlier = tween.OnComplete;
        tween.OnComplete += observer.OnCompleted;
        return Disposable.Create(() => tween.OnComplete = earlier);
    });
}
