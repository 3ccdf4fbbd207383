/*
 * Shows a gain of gold as at most six coins taken from a pool. DoBurst splits the amount among
 * them and FlyCoin builds each flight, which reports its share through the callback when the coin
 * arrives, so the caller can raise the counter step by step.
 */
using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Session.Flights;

/// <summary>Builds the burst of coins that scatter and then fly, one by one, into the gold counter.</summary>
public sealed class GoldCollect(AssetReferenceObjectPool<Image> goldObjectPool, Node target) : IDisposable
{
    private const int MostCoins = 6;
    private const float Spread = 100;
    private const float StartStagger = 0.08f;
    private const float HoverStagger = 0.05f;

    /// <summary>The gold counter's icon.</summary>
    public Node Target { get; } = target;

    /// <summary>The amounts passed to <paramref name="addGold"/>, one for each coin, add up to the gold count.</summary>
    public Sequence DoBurst(Vector3 sourcePosition, int goldCount, Action<int> addGold)
    {
        var burst = Tweens.Sequence();
        var pieces = Math.Min(goldCount, MostCoins);
        for (var index = 0; index < pieces; index++)
        {
            // The last coin carries the remainder: 20 gold gives five shares of 3 and one of 5,
            // while 4 gold gives 0, 0, 0 and 4. Zero gold makes no coin and no call.
            var share = goldCount / MostCoins + (index == pieces - 1 ? goldCount % MostCoins : 0);
            burst.Join(FlyCoin(index, sourcePosition, () => addGold(share)));
        }

        return burst;
    }

    private Sequence FlyCoin(int index, Vector3 sourcePosition, Action count)
    {
        var coin = goldObjectPool.Rent();
        coin.Node.Position = sourcePosition;
        coin.Alpha = 0;
        coin.Node.SetAsLastSibling();
        var scattered = coin.Rect.AnchoredPosition + Spread * new Vector2(Rng.Float(-1, 1), Rng.Float(-1, 1));
        // Coins arrive 0.08 + 0.05 = 0.13 s apart, and the counter's pulse lasts 0.11 s, so it
        // ends before the next one begins.
        return Tweens.Sequence()
            .Join(coin.Rect.AnchoredMoveTo(scattered, 0.2f)).Join(coin.FadeTo(1, 0.1f))
            .AppendInterval(0.15f + index * HoverStagger)
            .Append(coin.Node.MoveTo(Target.Position, 0.25f).Ease(Ease.InBack)).Join(coin.FadeTo(0, 0.1f).Delay(0.2f))
            .AppendCallback(count)
            .Append(Target.ScaleTo(1.25f, 0.05f)).Append(Target.ScaleTo(1, 0.06f))
            .PrependInterval(index * StartStagger)
            .WhenKilled(() => goldObjectPool.Return(coin));
    }

    public void Dispose() => goldObjectPool.Dispose();
}
