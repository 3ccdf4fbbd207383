using R3;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Session.Flights;

/// <summary>Shows granted gold flying to the counter and adds it to the shown count, up to what the profile holds.</summary>
public sealed class GoldCollector : Controller
{
    private const float LandingSoundTime = 0.58f;
    private const int StarScale = 80;

    public required GoldCollect GoldCollect { get; set; }

    public required SharedParticlePool StarParticlePool { get; set; }

    protected override IDisposable AddHandler() => AsyncBroker.Default.Subscribe<AddPointsAsync>(message => Collect(message.Distribution));

    private Task Collect(Distribution grant) => grant.Name != Distribution.Gold
        ? Task.CompletedTask
        : GoldCollect.DoBurst(grant.SourcePosition, grant.Count, AddGold)
            .InsertCallback(LandingSoundTime, () => Sounder.Play("GoldCoinCollect"))
            .WhenStarted(() => Sounder.Play("GoldBurst"))
            .Link(Node, LinkMode.KillOnDisable)
            .OnCompleteAsObservable().WaitAsync();

    private void AddGold(int count)
    {
        StarParticlePool.PlayOneShot(GoldCollect.Target.Position, StarScale);

        // The shown gold may include these coins already, because a purchase during their flight sets it to the profile's count. So
        // it is never raised above that count.
        var gold = ReactStore.Store.Instance.Player.Gold;
        gold.Set(Math.Min(gold.Count.Value + count, Director.Instance.Store.Player.QueryItemCount(ItemNames.GoldCoins)));
    }

    protected override void OnDestroy() => GoldCollect.Dispose();
}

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
