using R3;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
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
