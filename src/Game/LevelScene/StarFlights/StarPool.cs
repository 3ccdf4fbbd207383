using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.LevelScene.StarFlights;

/// <summary>The star pictures that all flights to the counter share, and what those flights have in common.</summary>
public sealed class StarPool : Component
{
    private const float BlinkSeconds = 0.0167f;
    private const float TakeOffScale = 0.428f;

    public required AssetReferenceObjectPool<Image> StarObjectPool { get; init; }

    public Image RentStar(Vector3 position, float scale, float alpha)
    {
        var star = StarObjectPool.Rent();
        star.Node.Position = position;
        star.Node.LocalAngles = Vector3.Zero;
        star.Node.LocalScale = new Vector3(scale);
        star.Alpha = alpha;
        return star;
    }

    /// <summary>The star grows and turns once on its way, vanishes, and comes back to the pool however the flight ends.</summary>
    public Sequence Fly(Image star, Tween way) => Tweens.Sequence()
        .Append(star.Node.ScaleTo(TakeOffScale, BlinkSeconds))
        .AppendCallback(() => star.Alpha = 1)
        .Append(way)
        .Join(star.Node.LocalRotateFully(new Vector3(0, 0, 360), way.Duration))
        .Join(star.Node.ScaleTo(1, way.Duration).Ease(Ease.Linear))
        .Append(star.FadeTo(0, BlinkSeconds))
        .WhenKilled(() => ReturnStar(star));

    public void ReturnStar(Image star) => StarObjectPool.Return(star);

    protected override void OnDestroy() => StarObjectPool.Dispose();
}
