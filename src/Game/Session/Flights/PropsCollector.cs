using R3;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Lives;

namespace Vantrel.Game.Session.Flights;

/// <summary>Shows granted props flying to the play button. Props that are granted together start a moment apart.</summary>
public sealed class PropsCollector : Controller
{
    private const float Stagger = 0.1f;
    private const string Power = "Power";

    private float _collectDelay;

    public View? View { get; set; }

    public required SharedParticlePool StarParticlePool { get; set; }

    public int StarParticleScale { get; set; } = 150;

    public required PropsCollect PropsCollect { get; set; }

    /// <summary>Raised at the end of each flight.</summary>
    public GameEvent CompleteEvent { get; } = new();

    public bool IsNotWorking => _collectDelay <= 0;

    protected override IDisposable AddHandler() => AsyncBroker.Default.Subscribe<AddPropsAsync>(Collect);

    private Task Collect(AddPropsAsync message)
    {
        var flight = PropsCollect.DoCollect(message.Distribution, message.SizeDelta, (_, name) => OnLanded(name))
            .Delay(_collectDelay)
            .Link(Node, LinkMode.KillOnDisable)
            .WhenCompleted(() => _collectDelay = 0)
            .WhenCompleted(RaiseCompleteEvent);
        _collectDelay += Stagger;
        return flight.OnCompleteAsObservable().WaitAsync();
    }

    private void OnLanded(string name)
    {
        StarParticlePool.PlayOneShot(PropsCollect.Target.Position, StarParticleScale);
        Sounder.Play("item-claim");

        // Race prizes were taken off the shown count and chest prizes were not, so the count is copied rather than added.
        if (ReactStore.Props.Names.Contains(name))
            Director.Instance.SyncData(name);
        else if (name == Power)
            PowerManager.Instance.SyncUnlimitedDuration();
    }

    public void RaiseCompleteEvent() => CompleteEvent.Invoke();

    public static void AddPlayerProps(int count, string name) => ReactStore.Store.Instance.Player.AddProps(name, count);
}
